import {ApiOrchestratorProvider} from './apiProviders';

export async function getInformationMoneyFlow(storeId: string) {
  const params = {storeId};
  const {data} = await ApiOrchestratorProvider.getInstance().get<{id: string}[]>('wallet-money-flow/money-service', {
    params,
  });
  return data;
}
