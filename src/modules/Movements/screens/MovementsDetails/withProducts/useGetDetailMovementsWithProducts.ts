/*
 * Caches the earnings under the whole request written as text, so another store, range, kind or
 * timezone is a query of its own, and asks again when focus returns if the data is stale.
 */
import {useQuery} from '@tanstack/react-query';
import {apiTransactionsRepository} from '@/modules/Transactions/repositories/apiTransactionsRepository';
import {getDetailMovementsWithProducts} from '@/modules/Transactions/repositories/useCases';
import type {ProfitsBalanceRequest} from './detailRange';

/** What the products sold in a range earned. */
export const useGetDetailMovementsWithProducts = (request: ProfitsBalanceRequest) =>
  useQuery({
    queryKey: ['get-detail-movements-with-products-params', JSON.stringify(request)],
    queryFn: () => getDetailMovementsWithProducts(apiTransactionsRepository)(request),
    refetchOnWindowFocus: true,
  });
