import {listDebts} from '../books/debts';
import {add, money} from '../books/money';
import {EXPENSE, SALE} from '../books/transactions';
import type {Database} from '../data/database';
import type {Member} from '../http/access';
import type {Formats} from './formats';
import {getConcept} from './getConcept';
import type {Report, Table} from './Report';

interface Dates {
  startDate?: number;
  endDate?: number;
}

export function describeDebts(db: Database, member: Member, {startDate, endDate}: Dates, formats: Formats): Report {
  const {texts} = formats;
  const {debtsReceivable, debtsPayable, partialPayment, pending} = texts.app.debts;
  const {concept, transactionDetail} = texts.app.transactions;
  const debts = listDebts(db, member, {startDate, endDate});

  const describe = (transactionTypeId: number, title: string, contact: string): Table & {owed: number} => {
    const rows = debts
      .filter((debt) => debt.transactionTypeId === transactionTypeId)
      .map((debt) => ({...debt, paid: money(debt.paid), owed: money(debt.value - debt.paid)}));
    const sum = (name: 'value' | 'paid' | 'owed') => add(rows.map((debt) => debt[name]));
    return {
      title,
      columns: [
        {title: contact, kind: 'text', share: 2},
        {title: texts.date, kind: 'date'},
        {title: concept, kind: 'text', share: 3},
        {title: texts.value, kind: 'money'},
        {title: partialPayment, kind: 'money'},
        {title: pending, kind: 'money'},
      ],
      rows: rows.map((debt) => [
        debt.contactName,
        debt.date,
        getConcept(debt, formats),
        debt.value,
        debt.paid,
        debt.owed,
      ]),
      sums: [texts.total, null, null, sum('value'), sum('paid'), sum('owed')],
      owed: sum('owed'),
    };
  };
  const tables = [
    describe(SALE, debtsReceivable, transactionDetail.client),
    describe(EXPENSE, debtsPayable, transactionDetail.provider),
  ];

  return {
    title: texts.debts,
    period: startDate && endDate ? formats.period({startDate, endDate}) : undefined,
    figures: tables.map(({title, owed}) => ({label: title, value: owed, kind: 'money'})),
    tables,
    formats,
  };
}
