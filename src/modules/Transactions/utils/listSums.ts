import type {DetailedTransaction} from '@/modules/Transactions/types';

export interface Sum {
  /** Where its text stands under "transactions". */
  key:
    | 'transactionDetail.totalSale'
    | 'totalProducts'
    | 'discount'
    | 'transactionDetail.paid'
    | 'tip'
    | 'delivery'
    | 'taxes';
  value: number;
}

type PricedSale = Partial<
  Pick<DetailedTransaction, 'hasProducts' | 'originalAmount' | 'discount' | 'tip' | 'deliveryCost' | 'taxValue'>
>;

/** How the price of a sale came about and what was paid of it, where that isn't plain from the total. */
export function listSums(sale: PricedSale, paid = 0): Sum[] {
  const {hasProducts, originalAmount = 0, discount = 0, tip = 0, deliveryCost = 0, taxValue = 0} = sale;
  const sums: Sum[] = [
    {key: hasProducts ? 'totalProducts' : 'transactionDetail.totalSale', value: discount > 0 ? originalAmount : 0},
    {key: 'discount', value: discount},
    {key: 'transactionDetail.paid', value: paid},
    {key: 'tip', value: tip},
    {key: 'delivery', value: deliveryCost},
    {key: 'taxes', value: taxValue},
  ];
  return sums.filter(({value}) => value !== 0);
}
