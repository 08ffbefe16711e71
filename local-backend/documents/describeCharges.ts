import type {Range} from '../books/calendar';
import {getNetAmount, readCardData} from '../books/cardCharges';
import {add, money} from '../books/money';
import {PAID, SALE, TERMINAL} from '../books/transactions';
import type {Database} from '../data/database';
import {withinReach, type Member} from '../http/access';
import type {Formats} from './formats';
import type {Figure, Report} from './Report';

interface Charge {
  transactionCount: number;
  date: number;
  description: string;
  value: number;
  paymentsData: string | null;
}

const listCharges = (db: Database, member: Member, range: Range) =>
  db.all<Charge>(
    `SELECT transactionCount, date, description, value, paymentsData FROM transactions
     WHERE storeId = :storeId AND date BETWEEN :startDate AND :endDate AND deletedAt IS NULL
       AND paymentTypeId = ${TERMINAL} AND transactionTypeId = ${SALE}
       AND transactionStatusId = ${PAID} AND (:onlyUser IS NULL OR userId = :onlyUser)
     ORDER BY date, id`,
    {...withinReach(member), ...range},
  );

export function describeCharges(db: Database, member: Member, range: Range, formats: Formats): Report {
  const {texts} = formats;
  const {concept, mPosReceipt} = texts.app.transactions;
  const charges = listCharges(db, member, range).map(({paymentsData, ...charge}) => {
    const data = readCardData(paymentsData);
    const net = getNetAmount(charge.value, data);
    return {...charge, data, deducted: money(charge.value - net), net};
  });
  const sum = (name: 'value' | 'deducted' | 'net') => add(charges.map((charge) => charge[name]));
  const figures: Figure[] = [
    {label: texts.charged, value: sum('value'), kind: 'money'},
    {label: mPosReceipt.deductions, value: sum('deducted'), kind: 'money'},
    {label: mPosReceipt.valueReceiptAccountLabel, value: sum('net'), kind: 'money'},
  ];

  return {
    title: texts.app.movements.reportsDrawer.cardPOSReportTitle,
    period: formats.period(range),
    figures,
    tables: [
      {
        title: texts.charges,
        columns: [
          {title: texts.date, kind: 'date'},
          {title: texts.number, kind: 'quantity'},
          {title: concept, kind: 'text', share: 3},
          {title: texts.card, kind: 'text'},
          {title: mPosReceipt.confirmationCode.trim(), kind: 'text'},
          {title: texts.value, kind: 'money'},
          {title: mPosReceipt.deductions, kind: 'money'},
          {title: texts.received, kind: 'money'},
        ],
        rows: charges.map(({date, transactionCount, description, data, value, deducted, net}) => [
          date,
          transactionCount,
          description,
          data.tdc_last && `•••• ${data.tdc_last}`,
          data.acq_auth_code,
          value,
          deducted,
          net,
        ]),
        sums: [texts.total, null, null, null, null, ...figures.map(({value}) => value)],
      },
    ],
    formats,
  };
}
