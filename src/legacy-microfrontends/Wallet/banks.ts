import {banksMap} from '@/data/documents/documents';

const COLOMBIA = 1;

/** The banks that payouts can go to, in the order in which they are offered. */
export const BANKS = [...(banksMap.get(COLOMBIA) ?? []), {id: 41, name: 'LULO BANK'}];

export const ACCOUNT_TYPES = [
  {id: 1, name: 'Ahorros'},
  {id: 2, name: 'Corriente'},
];

export const ACCOUNT_NUMBER_RULES = {
  required: 'Escribe el número de tu cuenta',
  maxLength: {value: 16, message: 'El número puede tener hasta 16 dígitos'},
  pattern: {value: '^\\d+$', message: 'Escribe solo números'},
};
