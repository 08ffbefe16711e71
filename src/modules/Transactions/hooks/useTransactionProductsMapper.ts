import {useTranslation} from 'react-i18next';
import {describeLine} from '@/modules/Cart/describeLine';
import {formatNumber} from '@/modules/core/format/formatNumber';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';
import type {ProductCardProps} from '@/modules/Transactions/components/ProductCard';
import type {DetailedTransaction, TransactionProduct} from '@/modules/Transactions/types';

interface RecordedLines {
  transaction?: Pick<DetailedTransaction, 'isExpense'>;
  transactionProducts: TransactionProduct[];
}

export function useTransactionProductsMapper({transaction, transactionProducts}: RecordedLines): ProductCardProps[] {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {formatCurrency} = useFormatCurrency();
  const {country} = useStoreCountry();
  const {isExpense = false} = transaction ?? {};

  return transactionProducts.map((line) => {
    const {name, quantity, unitValue, total} = describeLine(line, {isExpense});
    return {
      id: line.id,
      name,
      quantity: `${formatNumber(country.locale, quantity, 4)} ${t('unit')}`,
      total: formatCurrency(total),
      value: `${t(isExpense ? 'unitCost' : 'unitPrice')} ${formatCurrency(unitValue)}`,
      image: line.imageUrl ? {uri: line.imageUrl} : 'core.fallbackPurple',
    };
  });
}
