import {Hono} from 'hono';
import {z} from 'zod';
import type {AppEnv} from '../backend';
import {amountSchema} from '../books/money';
import {MONEY_ACTIONS_PATH} from '../http/access';
import {wasSchema} from '../http/mergeChanges';
import {readBody} from '../http/requests';
import {getTicketStore, getTerms} from './access';
import {bankAccountSchema, saveBankAccount} from './bankAccounts';
import {sendConfirmedPayout, type PayoutTerms} from './quickPayouts';
import {rechargeBag} from './recharges';

export const rechargeSchema = z.object({amount: amountSchema.refine((amount) => amount > 0, 'This is nothing')});

/** What the wallet's views send with the ticket that was written into them. */
export const actionRoutes = new Hono<AppEnv>()
  .basePath(MONEY_ACTIONS_PATH)
  .post('quick-payout', (c) => {
    const {total, subtotal} = sendConfirmedPayout(c.var.backend.db, getTicketStore(c), getTerms<PayoutTerms>(c));
    return c.json({totalDisbursement: total, subTotalDisbursement: subtotal});
  })
  .post('recharge', async (c) => {
    const {amount} = await readBody(c, rechargeSchema);
    return c.json(rechargeBag(c.var.backend.db, getTicketStore(c), amount));
  })
  .post('bank-account', async (c) => {
    const {was, ...account} = await readBody(c, bankAccountSchema.extend({was: wasSchema}));
    saveBankAccount(c.var.backend.db, getTicketStore(c), account, was);
    return c.json({});
  });
