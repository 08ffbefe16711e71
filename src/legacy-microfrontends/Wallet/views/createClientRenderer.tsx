import {createContext, use} from 'react';
import type {RendererConfiguration} from './RendererConfiguration';
import {ServerView, type ConsumerProps} from './ServerView';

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
