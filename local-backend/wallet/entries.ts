import {
  WalletTransactionEntryOrigin as ORIGIN,
  WalletTransactionEntryStatus as STATUS,
} from '@/legacy-microfrontends/Wallet/enumerations';
import {getNetAmount, readCardData, type CardData} from '../books/cardCharges';
import {toCents} from '../books/money';
import {PAID, SALE, TERMINAL} from '../books/transactions';
import type {Database} from '../data/database';
import {getPayout, type PayoutTimes} from './payoutCalendar';

/** A card sale or a charge, on its way from the terminal to the store's account. */
export interface Entry {
  id: string;
  description: string;
  product: string;
  origin: string;
  /** What the store gets or pays, without a sign. */
  value: number;
  isNegative: boolean;
  status: number;
  date: number;
  /** The payout of its working day. One with a status of its own is in none. */
  payout?: PayoutTimes;
  /** What the customer paid, and what was taken off. */
  sale?: {value: number; fees: NonNullable<CardData['fees']>};
}

interface SaleRow {
  transactionCount: number;
  value: number;
  date: number;
  createdAt: number;
  deletedAt: number | null;
  paymentsData: string | null;
}

interface EntryRow extends Omit<Entry, 'id' | 'isNegative' | 'status'> {
  id: number;
  isNegative: number;
  status: number | null;
}

/** Everything the terminal brought in and the wallet charged, in the order in which it happened. */
export function listEntries(db: Database, storeId: string, since: number, now = Date.now()): Entry[] {
  const readStatus = ({sentAt, arrivesAt}: PayoutTimes) => {
    if (now < sentAt) return STATUS.created;
    return now < arrivesAt ? STATUS.sent : STATUS.paid;
  };

  const sales = db.all<SaleRow>(
    `SELECT transactionCount, value, date, createdAt, deletedAt, paymentsData FROM transactions
     WHERE storeId = :storeId AND paymentTypeId = ${TERMINAL} AND transactionTypeId = ${SALE}
       AND transactionStatusId = ${PAID} AND max(date, createdAt) >= :since AND createdAt <= :now`,
    {storeId, since, now},
  );
  const saleEntries = sales.flatMap(({transactionCount, value, createdAt, deletedAt, paymentsData, ...sale}) => {
    // One that was written down late can't have gone with the money of its day.
    const payout = getPayout(Math.max(sale.date, createdAt));
    // What is on its way or with the bank doesn't come back when somebody tidies the books.
    if (deletedAt !== null && deletedAt < payout.sentAt) return [];
    const data = readCardData(paymentsData);
    return {
      id: String(transactionCount),
      description: `Transacción #${transactionCount}`,
      product: 'Datáfono',
      origin: ORIGIN.SALE,
      value: toCents(getNetAmount(value, data)) / 100,
      isNegative: false,
      status: readStatus(payout),
      date: sale.date,
      payout,
      sale: {value, fees: data.fees ?? {}},
    };
  });

  const others = db.all<EntryRow>('SELECT * FROM walletEntries WHERE storeId = :storeId AND date <= :now', {
    storeId,
    now,
  });
  const otherEntries = others.map(({id, isNegative, status, ...entry}): Entry => {
    const payout = status === null ? getPayout(entry.date) : undefined;
    return {
      ...entry,
      id: String(id),
      isNegative: Boolean(isNegative),
      payout,
      status: payout ? readStatus(payout) : status!,
    };
  });

  return [...saleEntries, ...otherEntries].sort((first, second) => first.date - second.date);
}
