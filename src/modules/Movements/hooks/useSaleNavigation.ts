import {useNavigation} from '@react-navigation/native';
import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';

/** Where a new sale is started from. */
export const SALE_NAVIGATION_ORIGINS = {DEBT: 'DEBT', BALANCE: 'BALANCE'} as const;
export type SaleNavigationOrigin = keyof typeof SALE_NAVIGATION_ORIGINS;

const getSaleStatus = (origin?: string) =>
  origin === SALE_NAVIGATION_ORIGINS.DEBT ? TransactionStatus.PENDING : TransactionStatus.PAID;

/** Opens the two ways to record a sale; one that starts among the debts is on credit. */
export function useSaleNavigation() {
  const navigation = useNavigation();

  return {
    navigateToFreeSale: (origin?: string) => navigation.navigate('CreateSale', {saleStatus: getSaleStatus(origin)}),
    navigateToSaleOfProducts: (origin?: string) =>
      navigation.navigate('SelectProduct', {saleStatus: getSaleStatus(origin), isSale: true}),
  };
}
