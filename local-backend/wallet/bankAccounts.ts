import {z} from 'zod';
import type {Database} from '../data/database';
import {refuseOutdated} from '../http/mergeChanges';
import {ACCOUNT_NUMBER_RULES, ACCOUNT_TYPES, BANKS} from '@/legacy-microfrontends/Wallet/banks';
import {dropSeparators} from '@/legacy-microfrontends/Wallet/utils/dropSeparators';

export interface BankAccount {
  storeId: string;
  bankId: number;
  accountTypeId: number;
  accountNumber: string;
  updatedAt: number;
}

const {maxLength, pattern} = ACCOUNT_NUMBER_RULES;

const listed = (table: {id: number}[], message: string) =>
  z.number().refine((id) => table.some((row) => row.id === id), message);

export const bankAccountSchema = z.object({
  bankId: listed(BANKS, 'There is no such bank'),
  accountTypeId: listed(ACCOUNT_TYPES, 'There is no such type of account'),
  accountNumber: z
    .string()
    .transform(dropSeparators)
    .pipe(z.string().regex(new RegExp(pattern.value), pattern.message).max(maxLength.value, maxLength.message)),
});

export function getBankAccount(db: Database, storeId: string) {
  const account = db.get<BankAccount>('SELECT * FROM bankAccounts WHERE storeId = :storeId', {storeId});
  if (!account) return undefined;
  const bank = BANKS.find(({id}) => id === account.bankId)!;
  const accountType = ACCOUNT_TYPES.find(({id}) => id === account.accountTypeId)!;
  return {...account, bank: {id: bank.id, bankDescription: bank.name}, accountType};
}

type AccountDetails = z.output<typeof bankAccountSchema>;

/**
 * Replaces the whole account. `was` has what this changes of the one that the user saw: if another is there by now, it
 * stays, since the bank of one and the number of the other would send the money to a stranger.
 */
export function saveBankAccount(db: Database, storeId: string, account: AccountDetails, was?: object | null) {
  if (was) checkSeen(getBankAccount(db, storeId), account, {...account, ...was});
  db.run('DELETE FROM bankAccounts WHERE storeId = :storeId', {storeId});
  db.insert('bankAccounts', {storeId, ...account, updatedAt: Date.now()});
}

function checkSeen(stored: AccountDetails | undefined, account: AccountDetails, seen: Partial<AccountDetails>) {
  const names = Object.keys(account) as (keyof AccountDetails)[];
  const findOther = (other: Partial<AccountDetails>) =>
    names.filter((name) => (stored?.[name] ?? null) !== (other[name] ?? null));
  const unseen = findOther(seen);
  if (unseen.length === 0 || findOther(account).length === 0) return;

  const now = Object.fromEntries(unseen.map((name) => [name, stored?.[name] ?? null]));
  throw refuseOutdated(now);
}
