/*
 * Loads the money flow information of the store given, or of the session's store by default.
 */
import {createServiceHook} from '../services/createServiceHook';
import {getInformationMoneyFlow} from '../services/getInformationMoneyFlow';

export const useGetInformationMoneyFlow = createServiceHook(
  ({session}, storeId: string = session.store.id) => getInformationMoneyFlow(storeId),
  {mock: [{id: '1'}, {id: '2'}]},
);
