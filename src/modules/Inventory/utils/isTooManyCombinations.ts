import {isAxiosError} from 'axios';

const VARIANT_ERRORS = {TOO_MANY_COMBINATIONS: 'TOO_MANY_COMBINATIONS'} as const;

/** The options make more combinations than a product can have. */
export const isTooManyCombinations = (error: unknown) =>
  isAxiosError<{code?: string}>(error) && error.response?.data?.code === VARIANT_ERRORS.TOO_MANY_COMBINATIONS;
