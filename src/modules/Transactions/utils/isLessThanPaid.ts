import {isRefusedFor} from '@/modules/core/http/readStatus';

const TRANSACTION_ERRORS = {LESS_THAN_PAID: 'LESS_THAN_PAID'} as const;

/** Whether a debt was refused because more than its new amount is paid already. */
export const isLessThanPaid = (error: unknown) => isRefusedFor(TRANSACTION_ERRORS.LESS_THAN_PAID, error);
