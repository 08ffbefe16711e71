import {Hono} from 'hono';
import {z} from 'zod';
import type {NewPayment} from '@/modules/Contact/repositories/apiPaymentsRepository';
import {LONGEST_NAME} from '@/modules/core/forms/textLengths';
import type {AppEnv} from '../backend';
import {amountSchema, toCents} from '../books/money';
import {isEditable} from '../books/transactionAnswers';
import {CREDIT, dateSchema, getPendingCents, isCharge, NOT_BY_HAND, refreshStatus} from '../books/transactions';
import {getUser, type AppContext} from '../http/access';
import {mergeChanges, wasSchema} from '../http/mergeChanges';
import {refuse} from '../http/refuse';
import {listOf, readBody, type FieldsOf} from '../http/requests';
import {checkAge, getOwnToChange, getOwnTransaction} from './transactions';

const paymentSchema = z.object({
  id: z.string().min(1).max(LONGEST_NAME),
  transactionId: z.string(),
  value: amountSchema.refine((value) => value > 0, 'This pays nothing'),
  date: dateSchema,
  description: z.string().default(''),
  // The payment form keeps the method as text.
  paymentTypeId: z.coerce.number().int(),
  isOffline: z.boolean().default(false),
} satisfies FieldsOf<NewPayment, 'userId'>);

const changeSchema = paymentSchema.omit({transactionId: true, isOffline: true}).extend({was: wasSchema});

interface PaymentRow {
  id: string;
  transactionId: string;
  value: number;
  date: number;
  paymentTypeId: number;
  createdAt: number;
  isOffline: number;
}

const describePayment = (payment: PaymentRow) => ({
  ...payment,
  isOffline: Boolean(payment.isOffline),
  createdAt: new Date(payment.createdAt).toISOString(),
  isEditable: isEditable(payment),
});

const columns = 'id, value, date, description, transactionId, userId, paymentTypeId, isOffline, createdAt';

const findPayment = (c: AppContext, id: string) =>
  c.var.backend.db.get<PaymentRow>(`SELECT ${columns} FROM payments WHERE id = :id`, {id});

function getEditablePayment(c: AppContext, id: string) {
  const payment = findPayment(c, id);
  if (!payment) throw refuse(404, 'There is no such payment');
  const transaction = getOwnToChange(c, payment.transactionId);
  checkAge(payment);
  return {payment, transaction};
}

const refuseAbovePending = () => refuse(409, 'Less than this is pending', 'MORE_THAN_PENDING');

export const paymentRoutes = new Hono<AppEnv>()
  .get('/orchestrator/payment/by-transaction/:transactionId', (c) => {
    const {id} = getOwnTransaction(c, c.req.param('transactionId'));
    const payments = c.var.backend.db.all<PaymentRow>(
      `SELECT ${columns} FROM payments WHERE transactionId = :id ORDER BY date, createdAt`,
      {id},
    );
    return c.json(payments.map(describePayment));
  })

  .post('/core/payments', async (c) => {
    const {db} = c.var.backend;
    const payments = await readBody(c, listOf(paymentSchema));
    db.transaction(() => {
      for (const payment of payments) {
        const transaction = getOwnTransaction(c, payment.transactionId, 'CREATE_SALES_AND_SPENCES');
        if (transaction.paymentTypeId !== CREDIT) throw refuse(409, 'There is nothing left to pay');
        const existing = findPayment(c, payment.id);
        if (existing && existing.transactionId !== transaction.id) throw refuse(409, 'This id is taken');
        // The id is made once for each payment, so this one was sent again.
        if (existing) continue;
        if (isCharge(payment.paymentTypeId)) throw refuse(400, NOT_BY_HAND);
        if (toCents(payment.value) > getPendingCents(db, transaction)) throw refuseAbovePending();
        const {storeId} = transaction;
        db.insert('payments', {...payment, storeId, userId: getUser(c).id, createdAt: Date.now()});
        refreshStatus(db, transaction.id);
      }
    });
    return c.json(
      payments.map(({id}) => describePayment(findPayment(c, id)!)),
      201,
    );
  })

  .put('/core/payments', async (c) => {
    const {db} = c.var.backend;
    const payments = await readBody(c, listOf(changeSchema));
    db.transaction(() => {
      for (const {id, was, ...body} of payments) {
        const {payment, transaction} = getEditablePayment(c, id);
        const changes = mergeChanges(payment, body, was);
        const {value, paymentTypeId} = {...payment, ...changes};
        if (isCharge(paymentTypeId) && paymentTypeId !== payment.paymentTypeId) throw refuse(400, NOT_BY_HAND);
        // Older payments may be above what was owed, and stay so or sink.
        const raise = toCents(value) - toCents(payment.value);
        if (raise > 0 && raise > getPendingCents(db, transaction)) throw refuseAbovePending();
        db.update('payments', id, changes);
        refreshStatus(db, transaction.id);
      }
    });
    return c.json(payments.map(({id}) => describePayment(findPayment(c, id)!)));
  })

  .delete('/core/payments/:id', (c) => {
    const {db} = c.var.backend;
    const {payment, transaction} = getEditablePayment(c, c.req.param('id'));
    db.transaction(() => {
      db.run('DELETE FROM payments WHERE id = :id', {id: payment.id});
      refreshStatus(db, transaction.id);
    });
    return c.json({id: payment.id});
  });
