import {createServiceHook} from '../services/createServiceHook';

interface BankAccount {
  bankId: number;
  accountTypeId: number;
  accountNumber: string;
}

export const useSaveBankInformation = createServiceHook(({api, session}, account: BankAccount, key?: string) => {
  const body = {storeId: session.store.id, active: true, ...account};
  return api.orchestrator.post('/bank-info/create-or-update', body, {key});
});
