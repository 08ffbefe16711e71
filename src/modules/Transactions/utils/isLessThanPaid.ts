import {isAxiosError} from 'axios';

const TRANSACTION_ERRORS = {LESS_THAN_PAID: 'LESS_THAN_PAID'} as const;

/** Whether a debt was refused because more than its new amount is paid already. */
export const isLessThanPaid = (error: unknown) =>
  isAxiosError<{code?: string}>(error) && error.response?.data?.code === TRANSACTION_ERRORS.LESS_THAN_PAID;
