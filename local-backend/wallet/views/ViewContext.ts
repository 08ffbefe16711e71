import type {AppContext, Member} from '../../http/access';
import type {readFlags} from '../flags';
import type {Wallet} from '../wallet';

/** What a view is written from. */
export interface ViewContext {
  c: AppContext;
  holder: Member;
  wallet: Wallet;
  flags: ReturnType<typeof readFlags>;
  fee: number;
  params: Record<string, unknown>;
  timeZone: string;
}
