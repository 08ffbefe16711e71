import {TransactionOrigin} from '@/modules/Transactions/transactionEnumerations';
import {add} from '../../books/money';
import {CARD, SALE, TERMINAL} from '../../books/transactions';
import {sendQuickPayout} from '../../wallet/quickPayouts';
import {openWallet} from '../../wallet/wallet';
import type {Database} from '../database';
import {idOf} from './chance';
import type {Entry} from './Entry';
import {during, startOfToday} from './time';

const FEE = 5_000;

const rates = {credit_card: 0.0299, retefuente: 0.015, reteica: 0.002, reteiva: 0};

/** What the card terminal reports of a sale that was approved. */
export function payAtTerminal(value: number, terminalId: string, number: number) {
  const fees = {
    fee_credit_card: Math.round(value * rates.credit_card),
    tax_retefuente: Math.round(value * rates.retefuente),
    tax_reteica: Math.round(value * rates.reteica),
    tax_reteiva: 0,
  };
  return {
    paymentTypeId: TERMINAL,
    originId: TransactionOrigin.MPOS,
    paymentsData: {
      terminal_id: terminalId,
      tdc_last: String(1_000 + (number % 9_000)),
      acq_auth_code: String(200_000 + number),
      transaction_net_amount: value - add(Object.values(fees)),
      fees: {...rates, ...fees},
    },
  };
}

/** The shop takes most cards with its terminal, and some good sales of today, so that there is money to send. */
export function takeCards(entries: Entry[], terminalId: string): Entry[] {
  const isSale = ({transactionTypeId = SALE}: Entry) => transactionTypeId === SALE;
  const isOfToday = (entry: Entry) => isSale(entry) && entry.date >= startOfToday() && entry.value >= 5_000;
  const today = new Set(entries.filter(isOfToday).filter((_, index) => index % 2 === 0));

  return entries.map((entry, index) => {
    const isByCard = today.has(entry) || (isSale(entry) && entry.paymentTypeId === CARD && index % 4 > 0);
    return isByCard ? {...entry, ...payAtTerminal(entry.value, terminalId, index)} : entry;
  });
}

interface Account {
  bankId: number;
  accountTypeId: number;
  accountNumber: string;
}

export function seedTerminal(
  db: Database,
  store: {id: string; createdAt: number},
  terminal: {terminalId: string; userName: string; passWord: string},
  account: Account,
) {
  const {id: storeId, createdAt} = store;
  const serialNumber = `0082${terminal.terminalId.padStart(16, '0')}`;
  db.insert('terminals', {storeId, id: idOf(`terminal of ${storeId}`), serialNumber, createdAt, ...terminal});
  db.insert('bankAccounts', {storeId, updatedAt: createdAt, ...account});
}

/** The owner didn't always wait for the bank's day. */
export function sendQuickPayouts(db: Database, storeId: string) {
  for (const daysAgo of [17, 9, 4]) {
    const evening = during(daysAgo, 0.95);
    if (openWallet(db, storeId, evening).available > FEE) sendQuickPayout(db, storeId, FEE, evening);
  }
}
