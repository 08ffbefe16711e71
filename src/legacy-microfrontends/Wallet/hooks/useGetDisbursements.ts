/*
 * Lists the payouts of a period, keeping only the disbursements field of what the service returns.
 */
import {createServiceHook} from '../services/createServiceHook';
import {getDisbursements} from '../services/getDisbursements';
import {disbursements} from './sampleAnswers';

export const useGetDisbursements = createServiceHook(
  async (_context, period: Parameters<typeof getDisbursements>[0]) => (await getDisbursements(period)).disbursements,
  {mock: disbursements},
);
