import {ApiOrchestratorProvider} from './apiProviders';
import type {PosCredentials} from './types';

/** With what the store signs in on its card terminal. */
export async function getInformationMpos(storeId: string) {
  const params = {storeId};
  const {data} = await ApiOrchestratorProvider.getInstance().get<PosCredentials>('mpos/auth/credentials', {params});
  return data;
}
