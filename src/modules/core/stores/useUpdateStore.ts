import {getStoreType} from '@/data/storeTypes/storeTypes';
import {useSession} from '@/modules/core/session/SessionContext';
import {useWrite} from '@/modules/core/writes/useWrite';
import {apiStoresRepository} from './apiStoresRepository';
import type {Store} from './Store';
import {updateStore} from './useCases';

const pick = (store: Partial<Store>, names: string[]): Partial<Store> =>
  Object.fromEntries(Object.entries(store).filter(([name]) => names.includes(name)));

const readTexts = ({name, phone, address, city, email, document}: Partial<Store>) => [
  name,
  phone,
  address,
  city,
  email,
  document,
];

interface StoreUpdate extends Partial<Store> {
  /** What a form showed before the user changed it; only the fields that differ are sent. */
  seen?: Partial<Store>;
}

/** Saves changes of the session's store, or of the user's store that the changes name by its id. */
export function useUpdateStore() {
  const {store, replaceStore} = useSession();

  const {write, isWriting, isSuccess, isError} = useWrite({
    async run({seen, ...changes}: StoreUpdate, steps) {
      const id = changes.id ?? store.id;
      const save = updateStore(apiStoresRepository);
      const answer = seen
        ? await steps.change('store', {before: seen, after: changes, describe: readTexts}, ({was, ...fields}, key) =>
            save({...pick(fields, Object.keys(was)), id}, key, was),
          )
        : await steps.update('store', (key) => save({...changes, id}, key));

      if (id === store.id) {
        // The answer may lack what a store write doesn't hold.
        const saved = answer ? {...store, ...answer} : null;
        replaceStore(id, {store: saved, storeType: (saved && getStoreType(saved)) ?? null});
      }
      return answer;
    },
    refreshes: 'changeStores',
  });

  return {updateStore: write, isSuccess, isError, isLoading: isWriting};
}
