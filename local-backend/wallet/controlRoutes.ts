import {Hono} from 'hono';
import {randomUUID} from 'node:crypto';
import {z} from 'zod';
import {
  WalletTransactionEntryOrigin as ORIGIN,
  WalletTransactionEntryStatus as STATUS,
} from '@/legacy-microfrontends/Wallet/enumerations';
import {VIEWS} from '@/legacy-microfrontends/Wallet/views/viewLanguage';
import type {AppEnv} from '../backend';
import {amountSchema} from '../books/money';
import {loopbackOnly} from '../http/loopbackOnly';
import {refuse} from '../http/refuse';
import {readBody} from '../http/requests';
import {addWalletEntry} from './recharges';

const terminalSchema = z.object({
  userName: z.string().default('3001234567'),
  passWord: z.string().default('4821'),
  isActive: z.boolean().default(true),
  isBlocked: z.boolean().default(false),
});

const entrySchema = z.object({
  value: amountSchema,
  description: z.string().default('Transacción'),
  product: z.string().default('Datáfono'),
  origin: z.enum(Object.values(ORIGIN)).default('SALE'),
  isNegative: z.boolean().default(false),
  /** Without one it is sent and arrives as its date says. */
  status: z.literal([STATUS.created, STATUS.selected, STATUS.sent, STATUS.paid, STATUS.failed]).optional(),
  date: z.coerce
    .date()
    .default(() => new Date())
    .transform((date) => date.getTime()),
});

const walletSchema = z.object({
  storeId: z.string(),
  /** Null takes the terminal away. */
  terminal: terminalSchema.nullable().optional(),
  /** Null takes the bank account away. */
  bankAccount: z.null().optional(),
  /** All that the wallet then holds: what was sold or sent before no longer counts. */
  entries: z.array(entrySchema).optional(),
});

const viewSchema = z.object({view: z.enum(VIEWS), description: z.json()});

/** What testers set in a store's wallet from outside. */
export const walletControlRoutes = new Hono<AppEnv>()
  .use('/control/*', loopbackOnly)

  .post('/control/wallet', async (c) => {
    const {db} = c.var.backend;
    const {storeId, terminal, bankAccount, entries} = await readBody(c, walletSchema);
    if (!db.get('SELECT id FROM stores WHERE id = :storeId', {storeId})) throw refuse(404, 'There is no such store');

    if (terminal !== undefined) db.run('DELETE FROM terminals WHERE storeId = :storeId', {storeId});
    if (terminal) {
      const numbers = {id: randomUUID(), terminalId: '80012300', serialNumber: '00820000000080012300'};
      db.insert('terminals', {storeId, ...numbers, ...terminal, createdAt: 0});
    }
    if (bankAccount === null) db.run('DELETE FROM bankAccounts WHERE storeId = :storeId', {storeId});
    if (entries) {
      for (const table of ['quickPayouts', 'walletEntries']) {
        db.run(`DELETE FROM ${table} WHERE storeId = :storeId`, {storeId});
      }
      // Sales count from the day on which the terminal came.
      db.run('UPDATE terminals SET createdAt = :now WHERE storeId = :storeId', {storeId, now: Date.now()});
      for (const entry of entries) addWalletEntry(db, {storeId, ...entry});
    }
    return c.json({});
  })

  // Null gives the view back to the wallet. Nothing checks a description, so that a faulty one can be tried.
  .post('/control/wallet-view', async (c) => {
    const {view, description} = await readBody(c, viewSchema);
    if (description === null) delete c.var.backend.switches.views[view];
    else c.var.backend.switches.views[view] = description;
    return c.json({});
  });
