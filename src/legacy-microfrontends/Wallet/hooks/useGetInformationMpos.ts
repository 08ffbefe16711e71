/*
 * Loads the mpos information of the store given, falling back to the session's store when none is.
 */
import {createServiceHook} from '../services/createServiceHook';
import {getInformationMpos} from '../services/getInformationMpos';
import {posCredentials} from './sampleAnswers';

export const useGetInformationMpos = createServiceHook(
  ({session}, storeId: string = session.store.id) => getInformationMpos(storeId),
  {mock: posCredentials},
);
