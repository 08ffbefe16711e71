import {createContext, use} from 'react';
import {ServerView, type ConsumerProps} from './ServerView';
import type {Vocabulary} from './drawView';
import type {ViewRequest} from './viewLanguage';

export interface RendererConfiguration<Shared> extends Vocabulary<Shared> {
  appVersion: string;
  platform: ViewRequest['platform'];
  /** Where views come from; both are asked for anew with every request. */
  consume: {readonly url: string; headers: () => Promise<Record<string, string>>};
}

/** Makes the component that shows views of the back end, and the context of what their actions work on. */
export function createClientRenderer<Shared>(configuration: RendererConfiguration<Shared>) {
  // Views are only shown inside the provider.
  const SharedContext = createContext({} as Shared);

  return {
    SharedContext,
    Consumer: (props: ConsumerProps) => (
      <ServerView {...props} configuration={configuration} shared={use(SharedContext)} />
    ),
  };
}
