import {useQuery} from '@tanstack/react-query';
import {useTranslation} from 'react-i18next';
import {apiProductsRepository} from '@/modules/Inventory/repositories/apiProductsRepository';
import {getProductFilters} from '@/modules/Inventory/repositories/useCases';

/** The fields by which products can be sorted, in the language of the app. */
export function useGetProductFilters() {
  const locale = useTranslation().i18n.language;

  return useQuery({
    queryKey: ['productFilters', locale],
    queryFn: () => getProductFilters(apiProductsRepository)(locale),
  });
}
