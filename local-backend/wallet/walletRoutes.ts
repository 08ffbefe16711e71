import {Hono} from 'hono';
import {z} from 'zod';
import type {AppEnv} from '../backend';
import {addFirstTimes, readFirstTimes} from '../books/firstTimes';
import {getUser} from '../http/access';
import {readBody} from '../http/requests';
import {getHolder, signed} from './access';
import {describeSummary} from './summary';
import {openWallet} from './wallet';

const flagsSchema = z.object({userId: z.string().nullish(), props: z.record(z.string(), z.unknown())});

export const walletRoutes = new Hono<AppEnv>()
  // Before the user is known the app asks with an empty id.
  .get('/orchestrator/users/props/firstTimes/', signed, (c) => c.json(readFirstTimes(getUser(c))))
  .get('/orchestrator/users/props/firstTimes/:userId', signed, (c) =>
    c.json(readFirstTimes(getUser(c, c.req.param('userId')))),
  )
  .post('/orchestrator/users/props/firstTimes', signed, async (c) => {
    const {userId, props} = await readBody(c, flagsSchema);
    return c.json(addFirstTimes(c.var.backend.db, getUser(c, userId || undefined), props));
  })

  .get('/orchestrator/wallet/transaction-by-store-id/:storeId', signed, (c) => {
    const {storeId} = getHolder(c, c.req.param('storeId'));
    return c.json({payload: describeSummary(openWallet(c.var.backend.db, storeId))});
  });
