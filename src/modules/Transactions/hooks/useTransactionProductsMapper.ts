/*
 * Turns the lines of a recorded transaction into the props of product cards, with the amounts
 * already formatted as text. `describeLine` works out the figures of a line, and the hooks for
 * currency and quantity format them.
 */
import {useTranslation} from 'react-i18next';
import {describeLine} from '@/modules/Cart/describeLine';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import type {ProductCardProps} from '@/modules/Transactions/components/ProductCard';
import type {DetailedTransaction, TransactionProduct} from '@/modules/Transactions/types';
import {useFormatQuantity} from '@/modules/core/format/useFormatQuantity';

/**
 * Only `isExpense` is needed of the transaction, so callers can pass a small object or leave it
 * out.
 */
interface RecordedLines {
  transaction?: Pick<DetailedTransaction, 'isExpense'>;
  transactionProducts: TransactionProduct[];
}

export function useTransactionProductsMapper({transaction, transactionProducts}: RecordedLines): ProductCardProps[] {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {formatCurrency} = useFormatCurrency();
  const {formatQuantity} = useFormatQuantity();
  // Without a transaction the lines are shown as those of a sale, with the unit price.
  const {isExpense = false} = transaction ?? {};

  return transactionProducts.map((line) => {
    // The same flag goes to `describeLine` and picks the label below, so that cost and price can't
    // be mixed up between the two.
    const {name, quantity, unitValue, total} = describeLine(line, {isExpense});
    return {
      id: line.id,
      name,
      quantity: `${formatQuantity(quantity)} ${t('unit')}`,
      total: formatCurrency(total),
      value: `${t(isExpense ? 'unitCost' : 'unitPrice')} ${formatCurrency(unitValue)}`,
      image: line.imageUrl ? {uri: line.imageUrl} : 'core.fallbackPurple',
    };
  });
}
