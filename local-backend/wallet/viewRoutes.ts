import {Hono} from 'hono';
import {z} from 'zod';
import {VIEWS} from '@/legacy-microfrontends/Wallet/views/viewLanguage';
import type {AppEnv} from '../backend';
import {getTimeZone} from '../books/stores';
import {readBody} from '../http/requests';
import {getHolder} from './access';
import {readFlags} from './flags';
import {getQuickPayoutFee} from './quickPayouts';
import {storeViews} from './views';
import {walletCreditApplication} from './views/creditApplication';
import {openWallet} from './wallet';

const requestSchema = z.object({
  view: z.enum(VIEWS),
  params: z.record(z.string(), z.unknown()).default({}),
  storeId: z.string().optional(),
  timezone: z.string().optional(),
});

/** Most of the wallet's screens, described for the app to draw. */
export const viewRoutes = new Hono<AppEnv>().post('/orchestrator/wallet-rewards-sdui', async (c) => {
  const {db, switches} = c.var.backend;
  const {view, params, storeId, timezone} = await readBody(c, requestSchema);
  if (Object.hasOwn(switches.views, view)) return c.json(switches.views[view] as object);
  if (view === 'walletCreditApplication') return c.json(walletCreditApplication(params));

  const holder = getHolder(c, storeId ?? '');
  const description = await storeViews[view]({
    c,
    params,
    holder,
    wallet: openWallet(db, holder.storeId),
    flags: readFlags(switches, holder.storeId, holder.userId),
    fee: getQuickPayoutFee(switches),
    timeZone: getTimeZone(db, holder.storeId, timezone),
  });
  return c.json(description);
});
