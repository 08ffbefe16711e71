/*
 * Reads a store's bank account, by default the session's, and adds a masked number for display.
 */
import {createServiceHook} from '../services/createServiceHook';
import {getBankInformation} from '../services/getBankInformation';
import {maskAccountNumber} from '../utils/maskAccountNumber';

export const useGetBankInformation = createServiceHook(async ({session}, storeId: string = session.store.id) => {
  const account = await getBankInformation(storeId);
  // No account, or one with an empty number, goes back as it came, without a masked number.
  if (!account?.accountNumber) return account;
  return {...account, maskedAccountNumber: maskAccountNumber(account.accountNumber)};
});
