/** The wallet's support line, one for all countries. */
export const SUPPORT_PHONE = '+573000000000';
