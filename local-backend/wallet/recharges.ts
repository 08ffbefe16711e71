import {WalletTransactionEntryOrigin as ORIGIN} from '@/legacy-microfrontends/Wallet/enumerations';
import {add, money} from '../books/money';
import type {Database} from '../data/database';
import {refuse} from '../http/refuse';
import {insertNumbered} from './insertNumbered';
import {openWallet} from './wallet';

/** Above the numbers of sales, beside which these entries stand. */
const FIRST_NUMBER = 500_001;

export const addWalletEntry = (db: Database, entry: Record<string, unknown>) =>
  insertNumbered(db, 'walletEntries', FIRST_NUMBER, entry);

/** Moves waiting money into the bag from which the store sells top-ups and services. */
export function rechargeBag(db: Database, storeId: string, amount: number) {
  const {available} = openWallet(db, storeId);
  if (!(amount <= available)) throw refuse(409, 'This is more than the available money', 'MORE_THAN_AVAILABLE');

  const id = addWalletEntry(db, {
    storeId,
    description: '',
    product: 'Ingresos extra',
    origin: ORIGIN.MY_EARNINGS,
    value: amount,
    isNegative: true,
    date: Date.now(),
  });
  db.update('walletEntries', String(id), {description: `Recarga de bolsa #${id}`});
  return {balanceAvailable: money(available - amount), rechargedAmount: amount, rechargeId: String(id)};
}

export const listRecharges = (db: Database, storeId: string) =>
  db.all<{id: number; value: number; date: number}>(
    `SELECT id, value, date FROM walletEntries
     WHERE storeId = :storeId AND isNegative = 1 AND origin = '${ORIGIN.MY_EARNINGS}' ORDER BY id DESC`,
    {storeId},
  );

export const getBagBalance = (db: Database, storeId: string) => add(listRecharges(db, storeId).map(({value}) => value));
