import {roundMoney} from '@/modules/core/format/roundMoney';
import type {TransactionTax} from '@/modules/Transactions/types';

interface TaxedSale {
  saleValueWithDiscount: number;
  taxes: TransactionTax[];
}

export const calculateTaxValue = ({saleValueWithDiscount, taxes}: TaxedSale) => ({
  taxValue: roundMoney(taxes.reduce((sum, {value = 0}) => sum + saleValueWithDiscount * value, 0)),
});
