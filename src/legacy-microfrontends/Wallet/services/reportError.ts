import {Logger} from '@/modules/core/reporting/Logger';

/** Keeps a failure that the wallet goes on from. What was sent, an account number perhaps, isn't reported. */
export const reportError = (error: unknown) => Logger.instance.error('WALLET_ERROR', {error});
