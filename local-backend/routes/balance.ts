import {Hono} from 'hono';
import {z} from 'zod';
import type {AppEnv} from '../backend';
import {sumEarnings} from '../books/earnings';
import {money} from '../books/money';
import {readMovementFilters} from '../books/movementFilters';
import {addUp, sumMovements, type Sum} from '../books/movements';
import {describePaymentMethod} from '../books/paymentMethods';
import {CASH, EXPENSE, SALE} from '../books/transactions';
import {getMember} from '../http/access';
import {readBody, readQuery} from '../http/requests';

const rangeSchema = z.object({startDate: z.coerce.number(), endDate: z.coerce.number()});

export const balanceRoutes = new Hono<AppEnv>()
  .get('/core/balance/:storeId', (c) => {
    const {condition, values} = readMovementFilters(c, getMember(c, c.req.param('storeId')), true);
    const sums = c.var.backend.db.all<Sum>(
      `SELECT transactionTypeId, total(value) AS total, count(*) AS count FROM movements
       WHERE ${condition} GROUP BY transactionTypeId`,
      values,
    );
    const sales = addUp(sums, {transactionTypeId: SALE}).amount;
    const spendings = addUp(sums, {transactionTypeId: EXPENSE}).amount;
    return c.json({sales, spendings, utility: money(sales - spendings)});
  })

  .get('/core/balance/:storeId/details', (c) => {
    const sums = sumMovements(c.var.backend.db, getMember(c, c.req.param('storeId')), readQuery(c, rangeSchema));
    const describe = (transactionTypeId: number) => {
      const paidAtOnce = {transactionTypeId, isPartialPayment: 0};
      const payments = {transactionTypeId, isPartialPayment: 1};
      const cashAmount = addUp(sums, {...paidAtOnce, paymentTypeId: CASH}).amount;
      const cashAmountPayments = addUp(sums, {...payments, paymentTypeId: CASH}).amount;
      const amountPayments = addUp(sums, payments).amount;
      return {
        amount: addUp(sums, {transactionTypeId}).amount,
        cashAmount,
        noCashAmount: money(addUp(sums, paidAtOnce).amount - cashAmount),
        transactionsCount: addUp(sums, paidAtOnce).count,
        amountPayments,
        cashAmountPayments,
        noCashAmountPayments: money(amountPayments - cashAmountPayments),
        paymentsCount: addUp(sums, payments).count,
      };
    };
    return c.json({sales: describe(SALE), expenses: describe(EXPENSE)});
  })

  .post('/orchestrator/transaction/generate-profits-balance', async (c) => {
    const {storeId, dateInit, dateEnd} = await readBody(
      c,
      z.object({storeId: z.string(), dateInit: z.coerce.number(), dateEnd: z.coerce.number()}),
    );
    const range = {startDate: dateInit, endDate: dateEnd};
    const {sales, revenue, profit} = sumEarnings(c.var.backend.db, getMember(c, storeId), range, true);
    return c.json({stockCount: sales, stockSales: revenue, stockGains: profit});
  })

  .get('/core/transactions/payment-types', (c) => {
    const {db} = c.var.backend;
    const {storeId, locale, ...range} = readQuery(
      c,
      rangeSchema.extend({storeId: z.string(), locale: z.string().default('es')}),
    );
    const member = getMember(c, storeId);
    const sums = sumMovements(db, member, range);
    const {revenue, cost, profit} = sumEarnings(db, member, range);

    const paymentTypeIds = [...new Set(sums.map(({paymentTypeId}) => paymentTypeId))].sort((a, b) => a - b);
    const paymentMethods = paymentTypeIds.map((paymentTypeId) => {
      const totalIncome = addUp(sums, {paymentTypeId, transactionTypeId: SALE, isPartialPayment: 0}).amount;
      const totalPayments = addUp(sums, {paymentTypeId, transactionTypeId: SALE, isPartialPayment: 1}).amount;
      const totalOutcomes = addUp(sums, {paymentTypeId, transactionTypeId: EXPENSE}).amount;
      return {
        paymentTypeId,
        paymentMethod: describePaymentMethod(paymentTypeId, locale),
        totalIncome,
        totalPayments,
        totalOutcomes,
        profit: money(totalIncome + totalPayments - totalOutcomes),
      };
    });
    return c.json({
      earnings: {totalSales: revenue, productCost: cost, profit},
      paymentMethods,
    });
  });
