import {ROLE} from '@/modules/core/tables/roles';
import {SPEND_CATEGORY_ID_TO_SPEND_CATEGORY_MAP} from '@/modules/core/tables/spendCategories';
import type {Range} from '../books/calendar';
import {sumEarnings} from '../books/earnings';
import {employeeName} from '../books/employeeName';
import {money} from '../books/money';
import {addUp, sumMovements} from '../books/movements';
import {describePaymentMethod} from '../books/paymentMethods';
import {sumByCategory} from '../books/statistics';
import {EXPENSE, PAID, SALE} from '../books/transactions';
import type {Database} from '../data/database';
import {withinReach, type Member} from '../http/access';
import type {Formats} from './formats';
import {getConcept} from './getConcept';
import type {Figure, Report} from './Report';

interface Movement {
  date: number;
  transactionTypeId: number;
  isPartialPayment: number;
  description: string;
  spendCategoryId: string | null;
  contactName: string | null;
  employeeName: string | null;
  paymentTypeId: number;
  value: number;
}

const listMovements = (db: Database, member: Member, range: Range) =>
  db.all<Movement>(
    `SELECT movements.date, movements.transactionTypeId, movements.isPartialPayment, movements.description,
       movements.spendCategoryId, contacts.name AS contactName, movements.paymentTypeId, movements.value,
       ${employeeName('movements')} AS employeeName
     FROM movements
     LEFT JOIN contacts ON contacts.id = movements.contactId
     WHERE movements.storeId = :storeId AND movements.date BETWEEN :startDate AND :endDate
       AND movements.transactionStatusId = ${PAID} AND (:onlyUser IS NULL OR movements.userId = :onlyUser)
     ORDER BY movements.date, movements.id`,
    {...withinReach(member), ...range},
  );

export function describeBalance(db: Database, member: Member, range: Range, formats: Formats): Report {
  const {texts} = formats;
  const {reportsDrawer, detailMovements} = texts.app.movements;
  const {sales, payments, expenses, totalBalance, revenueCard} = detailMovements.balanceDetail;
  const {concept, transactionDetail, categoriesTypes} = texts.app.transactions;
  const sums = sumMovements(db, member, range);

  /** What came in and went out, by one method or by all. */
  const sumUp = (method: {paymentTypeId?: number} = {}): Figure[] => {
    const sold = addUp(sums, {...method, transactionTypeId: SALE, isPartialPayment: 0}).amount;
    const paidOff = addUp(sums, {...method, transactionTypeId: SALE, isPartialPayment: 1}).amount;
    const spent = addUp(sums, {...method, transactionTypeId: EXPENSE}).amount;
    return [
      {label: sales, value: sold, kind: 'money'},
      {label: payments, value: paidOff, kind: 'money'},
      {label: expenses, value: spent, kind: 'money'},
      {label: totalBalance, value: money(sold + paidOff - spent), kind: 'money'},
    ];
  };
  const balance = sumUp();
  const figures = [...balance];
  if (member.role === ROLE.OWNER) {
    const {profit} = sumEarnings(db, member, range);
    figures.push({label: revenueCard.totalRevenueLabel, value: profit, kind: 'money'});
  }
  const describeKind = ({transactionTypeId, isPartialPayment}: Movement) => {
    if (transactionTypeId === SALE) return isPartialPayment ? texts.clientPayment : texts.sale;
    return isPartialPayment ? texts.supplierPayment : texts.expense;
  };
  const paymentTypeIds = [...new Set(sums.map(({paymentTypeId}) => paymentTypeId))].sort((a, b) => a - b);

  return {
    title: reportsDrawer.cardBalanceReportTitle,
    period: formats.period(range),
    figures,
    tables: [
      {
        title: texts.app.movements.filters.paymentMethods,
        columns: [
          {title: transactionDetail.paymentMethod, kind: 'text', share: 1},
          ...balance.map(({label, kind}) => ({title: label, kind})),
        ],
        rows: paymentTypeIds.map((paymentTypeId) => [
          describePaymentMethod(paymentTypeId, texts.language),
          ...sumUp({paymentTypeId}).map(({value}) => value),
        ]),
        sums: [texts.total, ...balance.map(({value}) => value)],
      },
      {
        title: texts.app.statistics.expensesDetail.title,
        columns: [
          {title: texts.category, kind: 'text', share: 1},
          {title: expenses, kind: 'money'},
        ],
        rows: sumByCategory(sums).map(({spendCategory, amount}) => [
          categoriesTypes[SPEND_CATEGORY_ID_TO_SPEND_CATEGORY_MAP[spendCategory] as keyof typeof categoriesTypes],
          amount,
        ]),
        sums: [texts.total, addUp(sums, {transactionTypeId: EXPENSE}).amount],
      },
      {
        title: texts.movements,
        columns: [
          {title: texts.date, kind: 'date'},
          {title: texts.kind, kind: 'text', share: 4},
          {title: concept, kind: 'text', share: 9},
          {title: texts.contact, kind: 'text', share: 4},
          {title: transactionDetail.employee, kind: 'text', share: 4},
          {title: transactionDetail.paymentMethod, kind: 'text', share: 4},
          {title: texts.value, kind: 'money'},
        ],
        rows: listMovements(db, member, range).map((movement) => [
          movement.date,
          describeKind(movement),
          getConcept(movement, formats),
          movement.contactName,
          movement.employeeName,
          describePaymentMethod(movement.paymentTypeId, texts.language),
          movement.transactionTypeId === SALE ? movement.value : -movement.value,
        ]),
        sums: [texts.total, null, null, null, null, null, balance.at(-1)?.value],
      },
    ],
    formats,
  };
}
