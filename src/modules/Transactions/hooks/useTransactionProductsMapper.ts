import {useTranslation} from 'react-i18next';
import {formatNumber} from '@/modules/core/format/formatNumber';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';
import type {ProductCardProps} from '@/modules/Transactions/components/ProductCard';
import type {DetailedTransaction, TransactionProduct} from '@/modules/Transactions/types';
import {describeLine} from '@/modules/Transactions/utils/describeLine';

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
    const {name, quantity, unitValue} = describeLine(line, {isExpense});
    return {
      id: line.id,
      name,
      quantity: `${formatNumber(country.locale, quantity, 4)} ${t('unit')}`,
      total: formatCurrency(roundMoney(unitValue * quantity)),
      value: `${t(isExpense ? 'unitCost' : 'unitPrice')} ${formatCurrency(unitValue)}`,
      image: line.imageUrl ? {uri: line.imageUrl} : 'core.fallbackPurple',
    };
  });
}
