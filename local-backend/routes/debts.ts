import {Hono} from 'hono';
import {z} from 'zod';
import type {AppEnv} from '../backend';
import {money} from '../books/money';
import {byName, toNamePattern} from '../books/search';
import {CREDIT, EXPENSE, PENDING, SALE} from '../books/transactions';
import type {Database} from '../data/database';
import {getMember, withinReach, type AppContext, type Member} from '../http/access';
import {readBody, readList, readQuery} from '../http/requests';

const PAGE_SIZE = 20;

const groupsSchema = z.object({
  storeId: z.string(),
  transactionTypeIds: z.array(z.coerce.number()),
  page: z.number().int().min(0).default(0),
  limit: z.number().int().min(1).max(100).default(PAGE_SIZE),
  contactName: z.string().optional(),
});

/** What was sold or bought on credit, with what was paid on it so far. */
const debts = `(
  SELECT transactions.*, contacts.name AS contactName,
    (SELECT total(value) FROM payments WHERE transactionId = transactions.id) AS paid,
    (SELECT count(*) FROM payments WHERE transactionId = transactions.id) AS payments
  FROM transactions JOIN contacts ON contacts.id = transactions.contactId
  WHERE transactions.storeId = :storeId AND transactions.deletedAt IS NULL AND transactions.paymentTypeId = ${CREDIT}
    AND (:onlyUser IS NULL OR transactions.userId = :onlyUser)
)`;

interface Debt {
  transactionTypeId: number;
  contactName: string;
  date: number;
  description: string;
  spendCategoryId: string | null;
  value: number;
  paid: number;
}

/** All that is still owed of what was sold or bought in a range, by contact. Without dates it is everything. */
export const listDebts = (db: Database, member: Member, range: {startDate?: number; endDate?: number}) =>
  db.all<Debt>(
    `SELECT transactionTypeId, contactName, date, description, spendCategoryId, value, paid FROM ${debts}
     WHERE transactionStatusId = ${PENDING}
       AND date BETWEEN coalesce(:startDate, date) AND coalesce(:endDate, date)
     ORDER BY ${byName('contactName')}, contactId, date, id`,
    {...withinReach(member), startDate: range.startDate, endDate: range.endDate},
  );

interface Total {
  amount: number;
  contacts: number;
  transactions: number;
}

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

/** What is still owed, by clients or to suppliers. */
export function sumDebts(db: Database, member: Member, transactionTypeId: number) {
  const total = db.get<Total>(
    `SELECT total(value - paid) AS amount, count(DISTINCT contactId) AS contacts, count(*) AS transactions
     FROM ${debts} WHERE transactionStatusId = ${PENDING} AND transactionTypeId = :transactionTypeId`,
    {...withinReach(member), transactionTypeId},
  )!;
  return {...total, amount: money(total.amount)};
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
       FROM ${debts} WHERE contactId = :contactId`,
      {...withinReach(getMember(c, c.req.param('storeId'))), contactId},
    )!;
    return c.json({debts: money(pending + paid), payments: money(paid), debtsCount, paymentsCount});
  })

  .post('/core/transactions/transactions-debts-by-store-group-by-contacts', async (c) => {
    const {storeId, transactionTypeIds, page, limit, contactName} = await readBody(c, groupsSchema);
    const groups = c.var.backend.db.all<{amount: number}>(
      `SELECT contactId, contactName, sum(value - paid) AS amount, max(date) AS date, count(*) AS transactionCount
       FROM ${debts}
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
    const rows = c.var.backend.db.all<{value: number; paid: number}>(
      `SELECT id, id AS transactionId, transactionTypeId, date, description, spendCategoryId, value, paymentTypeId, paid
       FROM ${debts}
       WHERE transactionStatusId = ${PENDING} AND contactId IN (SELECT value FROM json_each(:contactIds))
       ORDER BY date DESC, id LIMIT ${PAGE_SIZE} OFFSET :offset`,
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
       FROM payments JOIN ${debts} AS debts ON debts.id = payments.transactionId
       WHERE debts.contactId IN (SELECT value FROM json_each(:contactIds))
       ORDER BY payments.date DESC, payments.id LIMIT ${PAGE_SIZE} OFFSET :offset`,
      {...withinReach(getMember(c, c.req.param('storeId'))), ...readPage(c)},
    );
    return c.json(rows);
  });
