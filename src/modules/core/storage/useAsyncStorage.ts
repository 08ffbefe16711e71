import {skipToken, useQuery, useQueryClient} from '@tanstack/react-query';
import {jsonStorage} from './jsonStorage';
import type {StorageKey} from './storageKeys';

const toQueryKey = (key?: StorageKey) => ['stored-value', key] as const;

/** A value kept on the device. Every component that reads the same key sees it change. */
export function useAsyncStorage<Value>(key?: StorageKey) {
  const queryClient = useQueryClient();
  const {data} = useQuery({
    queryKey: toQueryKey(key),
    queryFn: key === undefined ? skipToken : () => jsonStorage.getItem<Value>(key),
    staleTime: Infinity,
    networkMode: 'always',
    meta: {persist: false},
  });

  const setValue = async (name: StorageKey, value: Value) => {
    await queryClient.cancelQueries({queryKey: toQueryKey(name)});
    queryClient.setQueryData(toQueryKey(name), value);
    await jsonStorage.setItem(name, value);
  };

  return {storedValue: data ?? undefined, setValue, getStoredItem: jsonStorage.getItem<Value>};
}
