import {isRefusedFor} from '@/modules/core/http/readStatus';

const PAYMENT_ERRORS = {MORE_THAN_PENDING: 'MORE_THAN_PENDING'} as const;

/** Whether a payment was refused because less than it is left to pay. */
export const isMoreThanPending = (error: unknown) => isRefusedFor(PAYMENT_ERRORS.MORE_THAN_PENDING, error);
