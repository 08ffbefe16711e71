import {useQuery} from '@tanstack/react-query';
import {apiProductsRepository} from '@/modules/Inventory/repositories/apiProductsRepository';
import {getProductFilters} from '@/modules/Inventory/repositories/useCases';
import {useLocale} from './useLocale';

/** The fields by which products can be sorted, in the language of the app. */
export function useGetProductFilters() {
  const {locale} = useLocale();

  return useQuery({
    queryKey: ['productFilters', locale],
    queryFn: () => getProductFilters(apiProductsRepository)(locale),
  });
}
