import {Hono} from 'hono';
import {randomUUID} from 'node:crypto';
import {z} from 'zod';
import {LONGEST_NAME} from '@/modules/core/forms/textLengths';
import type {PERMISSIONS} from '@/modules/core/tables/permissions';
import {TransactionOrigin} from '@/modules/Transactions/transactionEnumerations';
import type {AppEnv} from '../backend';
import {mergeUpdate} from '../books/mergeUpdate';
import {amountSchema, toCents} from '../books/money';
import {readMovementFilters} from '../books/movementFilters';
import {describeDetail, describeRow, isEditable, rowColumns} from '../books/transactionAnswers';
import {
  CANCELED,
  createTransaction,
  creationSchema,
  deleteTransaction,
  findTransaction,
  IN_PROGRESS,
  PAID,
  REJECTED,
  SALE,
  sumPayments,
  TERMINAL,
  updateSchema,
  updateTransaction,
  type TransactionRow,
} from '../books/transactions';
import {getMember, getUser, type AppContext} from '../http/access';
import {refuse} from '../http/refuse';
import {readBody, readQuery} from '../http/requests';

const PAGE_SIZE = 20;

const terminalSaleSchema = z.object({
  storeId: z.string(),
  value: z.coerce.number().positive().pipe(amountSchema),
  description: z.string().default(''),
  terminalId: z.union([z.string().max(LONGEST_NAME), z.number()]).optional(),
});

const cancellationSchema = z.object({transaction_id: z.string()});

/** The transaction, if the caller may see it or, with a right, change it. */
export function getOwnTransaction(c: AppContext, id: string, permission?: PERMISSIONS) {
  const transaction = findTransaction(c.var.backend.db, id);
  const {isLimited, userId} = getMember(c, transaction.storeId, permission);
  if (isLimited && transaction.userId !== userId) throw refuse(403, 'This belongs to somebody else');
  return transaction;
}

export const getOwnToChange = (c: AppContext, id: string) =>
  getOwnTransaction(c, id, 'MODIFY_OR_DELETE_SALES_AND_SPENCES');

/** For transactions and payments alike, each by its own age. */
export function checkAge(record: Parameters<typeof isEditable>[0]) {
  if (!isEditable(record)) throw refuse(403, 'It is too old to be changed', 'TOO_OLD');
}

function checkEditable(transaction: TransactionRow) {
  if (transaction.paymentTypeId === TERMINAL) throw refuse(409, 'What the card terminal charged stays as it is');
  checkAge(transaction);
}

export const transactionRoutes = new Hono<AppEnv>()
  .post('/core/transactions', async (c) => {
    const body = await readBody(c, creationSchema);
    const member = getMember(c, body.transaction.storeId, 'CREATE_SALES_AND_SPENCES');
    return c.json({id: createTransaction(c.var.backend.db, member, body)}, 201);
  })

  .get('/core/transactions/stores/:storeId', (c) => {
    const {page} = readQuery(c, z.object({page: z.coerce.number().int().min(1).default(1)}));
    const {condition, values} = readMovementFilters(c, getMember(c, c.req.param('storeId')));
    const rows = c.var.backend.db.all<Parameters<typeof describeRow>[0]>(
      `SELECT ${rowColumns} FROM movements
       JOIN transactions ON transactions.id = movements.transactionId
       LEFT JOIN contacts ON contacts.id = movements.contactId
       WHERE ${condition}
       ORDER BY movements.date DESC, movements.id
       LIMIT ${PAGE_SIZE} OFFSET :offset`,
      {...values, offset: (page - 1) * PAGE_SIZE},
    );
    return c.json(rows.map(describeRow));
  })

  .get('/core/transactions/:id', (c) =>
    c.json(describeDetail(c.var.backend.db, getOwnTransaction(c, c.req.param('id')))),
  )

  .patch('/core/transactions/:id', async (c) => {
    const {db} = c.var.backend;
    const body = await readBody(c, updateSchema);
    const transaction = getOwnToChange(c, c.req.param('id'));
    checkEditable(transaction);
    updateTransaction(db, transaction, mergeUpdate(db, transaction, body));
    return c.json({id: transaction.id});
  })

  // Its payments go too, so who deletes it says how much they came to when he was asked.
  .delete('/core/transactions/:id', (c) => {
    const {db} = c.var.backend;
    const {paid} = readQuery(c, z.object({paid: z.coerce.number().optional()}));
    const transaction = getOwnToChange(c, c.req.param('id'));
    // What was cancelled has never been charged.
    if (transaction.transactionStatusId !== CANCELED) checkEditable(transaction);
    if (paid !== undefined && toCents(paid) !== toCents(sumPayments(db, transaction.id))) {
      throw refuse(409, 'Its payments have changed meanwhile', 'PAID_MEANWHILE');
    }
    deleteTransaction(db, transaction);
    return c.json({id: transaction.id});
  })

  // The store with the most transactions comes first.
  .get('/orchestrator/transaction/total/:userId', (c) => {
    const {id: userId} = getUser(c, c.req.param('userId'));
    const totals = c.var.backend.db.all(
      `SELECT employees.storeId AS store_id, count(transactions.id) AS total FROM employees
       JOIN stores ON stores.id = employees.storeId AND stores.deletedAt IS NULL
       LEFT JOIN transactions ON transactions.storeId = employees.storeId AND transactions.deletedAt IS NULL
       WHERE employees.userId = :userId AND employees.enabled = 1 AND employees.deletedAt IS NULL
       GROUP BY employees.storeId ORDER BY total DESC, employees.createdAt`,
      {userId},
    );
    return c.json(totals);
  })

  // A charge that waits on the card terminal.
  .post('/orchestrator/transaction-pos/create-transaction-pos', async (c) => {
    const {db} = c.var.backend;
    const {storeId, value, description, terminalId = randomUUID()} = await readBody(c, terminalSaleSchema);
    const member = getMember(c, storeId, 'CREATE_SALES_AND_SPENCES');
    // The status of a charge reads the first name, its list row and receipt the second.
    const paymentsData = JSON.stringify({terminalId, terminal_id: terminalId});
    const id = createTransaction(db, member, {
      transaction: {
        storeId,
        value,
        description,
        paymentsData,
        date: Date.now(),
        transactionTypeId: SALE,
        transactionStatusId: IN_PROGRESS,
        paymentTypeId: TERMINAL,
        originId: TransactionOrigin.MPOS,
        isOffline: false,
      },
    });
    return c.json({id, storeId, userId: member.userId, value, paymentsData}, 201);
  })

  .post('/orchestrator/transaction-pos/cancel-transaction-pos', async (c) => {
    const {transaction_id: id} = await readBody(c, cancellationSchema);
    const {paymentTypeId, transactionStatusId} = getOwnTransaction(c, id, 'CREATE_SALES_AND_SPENCES');
    if (paymentTypeId !== TERMINAL || transactionStatusId === PAID || transactionStatusId === REJECTED) {
      throw refuse(409, 'The terminal is done with it');
    }
    c.var.backend.db.update('transactions', id, {transactionStatusId: CANCELED, updatedAt: Date.now()});
    return c.json({id});
  });
