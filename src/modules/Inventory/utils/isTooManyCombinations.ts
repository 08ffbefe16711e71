import {isRefusedFor} from '@/modules/core/http/readStatus';

const VARIANT_ERRORS = {TOO_MANY_COMBINATIONS: 'TOO_MANY_COMBINATIONS'} as const;

/** The options make more combinations than a product can have. */
export const isTooManyCombinations = (error: unknown) => isRefusedFor(VARIANT_ERRORS.TOO_MANY_COMBINATIONS, error);
