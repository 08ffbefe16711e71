import type {Vocabulary} from './drawView';
import type {ViewRequest} from './viewLanguage';

export interface RendererConfiguration<Shared> extends Vocabulary<Shared> {
  appVersion: string;
  platform: ViewRequest['platform'];
  /** Where views come from; both are asked for anew with every request. */
  consume: {readonly url: string; headers: () => Promise<Record<string, string>>};
}
