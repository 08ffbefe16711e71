import {Hono} from 'hono';
import {z} from 'zod';
import type {AppEnv} from '../backend';
import {
  compareProducts,
  getEmployees,
  getExpenses,
  getSales,
  listDailyProfit,
  listTips,
  type Period,
} from '../books/statistics';
import {getTimeZone} from '../books/stores';
import {END_OF_TIME} from '../books/transactions';
import {getMember, type AppContext} from '../http/access';
import {readQuery} from '../http/requests';

const instant = z.coerce
  .date()
  .transform((date) => date.getTime())
  .pipe(z.number().min(0).max(END_OF_TIME));

// Some sums are made for each day, and everybody else waits meanwhile.
const LONGEST = 5 * 366 * 24 * 60 * 60_000;

const querySchema = z
  .object({
    startDate: instant,
    endDate: instant,
    timezone: z.string().optional(),
    timeUnit: z.string().default('custom'),
    dataTypes: z.string().default(''),
  })
  .refine(({startDate, endDate}) => endDate - startDate <= LONGEST, 'Statistics cover five years at most');

function readPeriod(c: AppContext) {
  const {db} = c.var.backend;
  const {timezone, dataTypes, ...range} = readQuery(c, querySchema);
  const member = getMember(c, c.req.param('storeId')!);
  const period: Period = {...range, timeZone: getTimeZone(db, member.storeId, timezone)};
  return {db, member, period, dataTypes: dataTypes.split(',')};
}

export const statisticsRoutes = new Hono<AppEnv>()
  .get('/core/stats/sales/:storeId', (c) => {
    const {db, member, period, dataTypes} = readPeriod(c);
    return c.json({
      ...getSales(db, member, period),
      ...(dataTypes.includes('soldProducts') && {soldProducts: compareProducts(db, member, period)}),
      ...(dataTypes.includes('dailyProfit') && {dailyProfit: listDailyProfit(db, member, period)}),
    });
  })

  .get('/core/stats/expenses/:storeId', (c) => {
    const {db, member, period} = readPeriod(c);
    return c.json(getExpenses(db, member, period));
  })

  .get('/core/stats/employees/:storeId', (c) => {
    const {db, member, period} = readPeriod(c);
    return c.json(getEmployees(db, member, period));
  })

  .get('/core/transaction-tips/tips-categorized/:storeId', (c) => {
    const {db, member, period} = readPeriod(c);
    return c.json(listTips(db, member, period));
  });
