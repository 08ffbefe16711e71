import {formatInTimeZone} from 'date-fns-tz/formatInTimeZone';
import {Hono} from 'hono';
import {z} from 'zod';
import type {AppEnv} from '../backend';
import {getTimeZone} from '../books/stores';
import {dateSchema} from '../books/transactions';
import type {AppContext} from '../http/access';
import {refuse} from '../http/refuse';
import {readBody, readQuery} from '../http/requests';
import {rechargeSchema} from './actionRoutes';
import {getHolder, signed} from './access';
import {bankAccountSchema, getBankAccount, saveBankAccount} from './bankAccounts';
import {findArrived} from './describePayouts';
import type {Entry} from './entries';
import {getQuickPayoutFee, sendQuickPayout} from './quickPayouts';
import {getBagBalance, listRecharges, rechargeBag} from './recharges';
import {moment} from './views/nodes';
import {getTerminal, openWallet, type Payout} from './wallet';

const storeSchema = z.object({storeId: z.string()});
const periodSchema = z.object({startDate: dateSchema, endDate: dateSchema, timeZone: z.string().optional()});

/** The store in the query, when its wallet is the caller's to see. */
const getStore = (c: AppContext) => getHolder(c, readQuery(c, storeSchema).storeId).storeId;
const open = (c: AppContext) => openWallet(c.var.backend.db, getHolder(c, c.req.param('storeId')!).storeId);

const describeState = ({hasArrived}: Payout) => (hasArrived ? 'disbursement.succeeded' : 'disbursement.sent');

function describePayout(payout: Payout) {
  const {id, isQuick, sentAt, arrivesAt, subtotal, total, deductions: subtotalDetail, entries} = payout;
  return {
    id,
    date: new Date(isQuick ? sentAt : arrivesAt).toISOString(),
    status: describeState(payout),
    disbursementBreakdown: {subtotal, total, subtotalDetail},
    salesDetail: entries.map(describeSale),
  };
}

const describeSale = ({id, description, product, value, date, isNegative}: Entry) => ({
  id,
  concept: product,
  value,
  date: new Date(date).toISOString(),
  isNegative,
  transactionType: isNegative ? 'DISBURSEMENT_DETAIL_NEGATIVE' : 'DISBURMENT_DETAIL',
  product,
  description,
});

/** The records behind the wallet's screens, for those that are not described by a view. */
export const recordRoutes = new Hono<AppEnv>()
  .basePath('/orchestrator')
  .get('/wallet/disbursements/:storeId/on-demand', signed, (c) => {
    const timeZone = getTimeZone(c.var.backend.db, c.req.param('storeId'));
    return c.json(
      open(c).quickPayouts.map(({id, total, sentAt, hasArrived}) => ({
        id,
        value: total,
        status: hasArrived ? 'Enviado' : 'En camino',
        concept: 'Mi dinero',
        date: formatInTimeZone(sentAt, timeZone, 'dd MMM h:mm a'),
        description: `Envío rápido #${id}`,
      })),
    );
  })
  .post('/wallet/disbursements/generate-on-demand', signed, (c) => {
    const {db, switches} = c.var.backend;
    sendQuickPayout(db, getStore(c), getQuickPayoutFee(switches));
    return c.json({});
  })

  .get('/wallet/:storeId/disbursement', signed, (c) => {
    const {timeZone: wanted, ...range} = readQuery(c, periodSchema);
    const {payouts} = open(c);
    const timeZone = getTimeZone(c.var.backend.db, c.req.param('storeId'), wanted);
    const disbursements = findArrived(payouts, range).map((payout) => ({
      id: payout.id,
      value: payout.total,
      date: moment(payout.arrivesAt, timeZone),
      status: describeState(payout),
    }));
    return c.json({payload: {disbursements}});
  })
  .get('/wallet/:storeId/disbursement/:id', signed, (c) => {
    const payout = open(c).payouts.find(({id}) => id === c.req.param('id'));
    if (!payout) throw refuse(404, 'There is no such payout');
    return c.json(describePayout(payout));
  })
  .get('/wallet/:storeId/entry/:id', signed, (c) => {
    const {entries, payouts} = open(c);
    const charges = [...entries, ...payouts.flatMap((payout) => payout.entries)].filter(({isNegative}) => isNegative);
    const charge = charges.find(({id}) => id === c.req.param('id'));
    if (!charge) throw refuse(404, 'There is no such charge');
    return c.json({total: charge.value, date: new Date(charge.date).toISOString(), status: 'NEGATIVE_ENTRY'});
  })

  .get('/bank-info', signed, (c) => c.json(getBankAccount(c.var.backend.db, getStore(c)) ?? {}))
  .post('/bank-info/create-or-update', signed, async (c) => {
    const {storeId, ...account} = await readBody(c, bankAccountSchema.extend(storeSchema.shape));
    saveBankAccount(c.var.backend.db, getHolder(c, storeId).storeId, account);
    return c.json({});
  })

  .get('/mpos/auth/credentials', signed, (c) => {
    const storeId = getStore(c);
    const terminal = getTerminal(c.var.backend.db, storeId);
    if (!terminal) throw refuse(404, 'The store has no terminal');
    const {isActive, isBlocked, createdAt, ...device} = terminal;
    const state = {isActive: Boolean(isActive), isBlocked: Boolean(isBlocked)};
    return c.json({storeId, devices: [{...device, ...state, createdAt: new Date(createdAt).toISOString()}]});
  })

  .get('/wallet-money-flow/money-service', signed, (c) =>
    c.json(listRecharges(c.var.backend.db, getStore(c)).map(({id}) => ({id: String(id)}))),
  )
  .post('/wallet-money-flow/recharge/:storeId', signed, async (c) => {
    const {amount} = await readBody(c, rechargeSchema);
    return c.json(rechargeBag(c.var.backend.db, getHolder(c, c.req.param('storeId')).storeId, amount));
  })
  .get('/entry/available-balance/:storeId', signed, (c) => c.json({balanceAvailable: Math.max(0, open(c).available)}))

  // The service for extra income asks for no signature.
  .get('/extra-income/account/stores/:storeId', (c) => {
    const {storeId} = getHolder(c, c.req.param('storeId'));
    return c.json({balance: getBagBalance(c.var.backend.db, storeId)});
  });
