import {Hono} from 'hono';
import {z} from 'zod';
import type {AppEnv} from '../backend';
import {DEBTS, sumDebts} from '../books/debts';
import {money} from '../books/money';
import {toNamePattern} from '../books/search';
import {EXPENSE, PENDING, SALE} from '../books/transactions';
import {getMember, withinReach, type AppContext} from '../http/access';
import {readBody, readList, readQuery} from '../http/requests';

const PAGE_SIZE = 20;

const groupsSchema = z.object({
  storeId: z.string(),
  transactionTypeIds: z.array(z.coerce.number()),
  page: z.number().int().min(0).default(0),
  limit: z.number().int().min(1).max(100).default(PAGE_SIZE),
  contactName: z.string().optional(),
});

interface ContactTotal {
  pending: number;
  paid: number;
  debtsCount: number;
  paymentsCount: number;
}

function readPage(c: AppContext) {
  const {page} = readQuery(c, z.object({page: z.coerce.number().int().min(1).default(1)}));
  return {contactIds: readList(c, 'contactId'), offset: (page - 1) * PAGE_SIZE};
}

export const debtRoutes = new Hono<AppEnv>()
  .get('/core/balance/:storeId/debts', (c) => {
    const member = getMember(c, c.req.param('storeId'));
    const sales = sumDebts(c.var.backend.db, member, SALE);
    const spendings = sumDebts(c.var.backend.db, member, EXPENSE);
    return c.json({
      salesDebts: sales.amount,
      clientsCount: sales.contacts,
      clientsTransactionsCount: sales.transactions,
      spendingDebts: spendings.amount,
      providersCount: spendings.contacts,
      providersTransactionsCount: spendings.transactions,
    });
  })

  // What is pending is the difference of both sums, so a payment above its debt must not lower another one.
  .get('/core/balance/:storeId/contacts/:contactId/debts', (c) => {
    const {contactId} = c.req.param();
    const {pending, paid, debtsCount, paymentsCount} = c.var.backend.db.get<ContactTotal>(
      `SELECT total(value - paid) FILTER (WHERE transactionStatusId = ${PENDING}) AS pending, total(paid) AS paid,
         count(*) FILTER (WHERE transactionStatusId = ${PENDING}) AS debtsCount, total(payments) AS paymentsCount
       FROM ${DEBTS} WHERE contactId = :contactId`,
      {...withinReach(getMember(c, c.req.param('storeId'))), contactId},
    )!;
    return c.json({debts: money(pending + paid), payments: money(paid), debtsCount, paymentsCount});
  })

  .post('/core/transactions/transactions-debts-by-store-group-by-contacts', async (c) => {
    const {storeId, transactionTypeIds, page, limit, contactName} = await readBody(c, groupsSchema);
    const groups = c.var.backend.db.all<{amount: number}>(
      `SELECT contactId, contactName, sum(value - paid) AS amount, max(date) AS date, count(*) AS transactionCount
       FROM ${DEBTS}
       WHERE transactionStatusId = ${PENDING}
         AND transactionTypeId IN (SELECT value FROM json_each(:transactionTypeIds))
         AND contactName GLOB :name
       GROUP BY contactId ORDER BY date DESC, contactId LIMIT :limit OFFSET :offset`,
      {
        ...withinReach(getMember(c, storeId)),
        transactionTypeIds,
        name: toNamePattern(contactName ?? ''),
        limit,
        offset: page * limit,
      },
    );
    return c.json(groups.map(({amount, ...group}) => ({...group, amount: money(amount)})));
  })

  .get('/core/transactions/stores/:storeId/debts', (c) => {
    // Without the plus SQLite goes through all dates in search of one contact's.
    const rows = c.var.backend.db.all<{value: number; paid: number}>(
      `SELECT id, id AS transactionId, transactionTypeId, date, description, spendCategoryId, value, paymentTypeId, paid
       FROM ${DEBTS}
       WHERE transactionStatusId = ${PENDING} AND contactId IN (SELECT value FROM json_each(:contactIds))
       ORDER BY +date DESC, id LIMIT ${PAGE_SIZE} OFFSET :offset`,
      {...withinReach(getMember(c, c.req.param('storeId'))), ...readPage(c)},
    );
    return c.json(
      rows.map(({paid, ...row}) => ({...row, debt: money(row.value - paid), partialPayments: money(paid)})),
    );
  })

  .get('/core/transactions/stores/:storeId/payments', (c) => {
    const rows = c.var.backend.db.all(
      `SELECT payments.id, payments.transactionId, debts.transactionTypeId, payments.date, payments.description,
         debts.spendCategoryId, payments.value, payments.paymentTypeId
       FROM payments JOIN ${DEBTS} AS debts ON debts.id = payments.transactionId
       WHERE debts.contactId IN (SELECT value FROM json_each(:contactIds))
       ORDER BY payments.date DESC, payments.id LIMIT ${PAGE_SIZE} OFFSET :offset`,
      {...withinReach(getMember(c, c.req.param('storeId'))), ...readPage(c)},
    );
    return c.json(rows);
  });
