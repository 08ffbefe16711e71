import {useQuery} from '@tanstack/react-query';
import {useToastAdapter} from '@/modules/core/toast/useToastAdapter';
import {helpService} from '../services/helpService';
import {useGetCurrentCountry, useSelectTranslations} from './useSelectTranslations';

/** Asks anew each time a page opens, and tells of a failure. */
function useHelpList<Item>(queryKey: string[], getList: () => Promise<Item[]>) {
  const {T} = useSelectTranslations();
  const {showToast} = useToastAdapter();

  return useQuery({
    queryKey: ['help', ...queryKey],
    queryFn: () =>
      getList().catch((error) => {
        showToast({
          message: T.loadError,
          nativeAndroidToastOptions: {duration: 'LONG'},
          customToastType: 'danger',
        });
        throw error;
      }),
    // Without a connection it fails at once, in place of waiting for one unseen.
    networkMode: 'always',
    retry: false,
    gcTime: 0,
    meta: {persist: false},
  });
}

export function useListCategories() {
  const {country} = useGetCurrentCountry();
  return useHelpList(['categories', country], () => helpService.getListCategories(country));
}

export const useListFaqsCategory = (idCategory: string) =>
  useHelpList(['questions', idCategory], () => helpService.getListFaqsCategory(idCategory));
