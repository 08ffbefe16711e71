import {skipToken, useQuery, useQueryClient} from '@tanstack/react-query';
import {keyValueStorage} from '@/platform/keyValueStorage';

const getStoredItem = async <Value>(key: string): Promise<Value | null> =>
  JSON.parse((await keyValueStorage.getItem(key)) ?? 'null');

const toQueryKey = (key?: string) => ['stored-value', key];

/** A value kept on the device. Every component that reads the same key sees it change. */
export function useAsyncStorage<Value>(key?: string) {
  const queryClient = useQueryClient();
  const {data} = useQuery({
    queryKey: toQueryKey(key),
    queryFn: key === undefined ? skipToken : () => getStoredItem<Value>(key),
    staleTime: Infinity,
    networkMode: 'always',
    meta: {persist: false},
  });

  const setValue = async (name: string, value: Value) => {
    await queryClient.cancelQueries({queryKey: toQueryKey(name)});
    queryClient.setQueryData(toQueryKey(name), value);
    await keyValueStorage.setItem(name, JSON.stringify(value));
  };

  return {storedValue: data ?? undefined, setValue, getStoredItem: getStoredItem<Value>};
}
