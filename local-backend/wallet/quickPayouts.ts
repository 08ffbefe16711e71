import {readAmount} from '@/legacy-microfrontends/Wallet/utils/readAmount';
import type {Backend} from '../backend';
import type {Database} from '../data/database';
import {refuse} from '../http/refuse';
import {getBankAccount} from './bankAccounts';
import {insertNumbered} from './insertNumbered';
import {openWallet, type Payout} from './wallet';

const FEE = 'disbursement_on_demand_fee';
const USUAL_FEE = 5_000;

/** What the app shows as the fee, from the same setting. */
export const getQuickPayoutFee = ({remoteConfig}: Backend['switches']) => readAmount(remoteConfig[FEE]) ?? USUAL_FEE;

const FIRST_NUMBER = 106_001;

/** Sends all that is waiting to the store's account at once. */
export function sendQuickPayout(db: Database, storeId: string, fee: number, now = Date.now()): Payout {
  const {waiting, available} = openWallet(db, storeId, now);
  if (!getBankAccount(db, storeId)) throw refuse(409, 'The store has no bank account yet');
  if (!(available > fee)) throw refuse(409, 'There is no more to send than the fee');

  const id = insertNumbered(db, 'quickPayouts', FIRST_NUMBER, {storeId, fee, entries: waiting, createdAt: now});
  return openWallet(db, storeId, now).quickPayouts.find((payout) => payout.id === String(id))!;
}

/** To what somebody agrees who confirms a payout. */
export interface PayoutTerms {
  fee: number;
  /** What would have been sent, before the fee. */
  subtotal: number;
  /** How many payouts there were. Another one since has taken the money that was shown. */
  payoutCount: number;
}

/** Sends what is there by now, but never less than was confirmed. */
export function sendConfirmedPayout(
  db: Database,
  storeId: string,
  {fee, subtotal, payoutCount}: PayoutTerms,
  now = Date.now(),
) {
  const {available, payouts} = openWallet(db, storeId, now);
  if (available < subtotal) {
    if (payouts.length !== payoutCount) throw refuse(409, 'This money has been sent meanwhile', 'ALREADY_SENT');
    throw refuse(409, 'A recharge has taken some of this money', 'LESS_THAN_SHOWN');
  }
  return sendQuickPayout(db, storeId, fee, now);
}
