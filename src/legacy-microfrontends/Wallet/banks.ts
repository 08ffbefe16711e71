import {banksMap} from '@/data/documents/documents';

const COLOMBIA = 1;

/** The banks that payouts can go to, in the order in which they are offered. */
export const BANKS = [...(banksMap.get(COLOMBIA) ?? []), {id: 41, name: 'LULO BANK'}];

export const ACCOUNT_TYPES = [
  {id: 1, name: 'Ahorros'},
  {id: 2, name: 'Corriente'},
];
