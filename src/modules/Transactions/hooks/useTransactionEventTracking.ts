/*
 * Reports completed sales and expenses to analytics. Both methods boil a transaction down to a few
 * flags, share the rule for scanned products and pass the result straight to
 * `createAnalyticsEvent`, keeping nothing themselves.
 */
import {useTranslation} from 'react-i18next';
import type {SelectedProduct} from '@/modules/Cart/types';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {EventNames} from '@/modules/core/tables/eventNames';
import {
  spendCategoryIdToSpendCategoryMap,
  TransactionPaymentType,
} from '@/modules/Transactions/transactionEnumerations';
import type {TransactionData} from '@/modules/Transactions/types';
import {getCategoryName} from '@/modules/Transactions/utils/getCategoryName';

/**
 * Without products this is `false`, and spreading that adds no key. With products the key is
 * there: one scanned among two gives true, none gives false.
 */
const wasScanned = (products: SelectedProduct[]) =>
  products.length > 0 && {sku_scanner: products.some(({isByScanner}) => isByScanner)};

export function useTransactionEventTracking() {
  const {t} = useTranslation();

  return {
    // Absent lists count as empty. A sale of nothing but combinations is still
    // 'sale_with_products', yet it carries no `sku_scanner`, since that looks at `products` alone.
    saleCompletedEvent({transaction, products = [], variants = [], discounts = []}: TransactionData) {
      const hasLines = products.length > 0 || variants.length > 0;
      createAnalyticsEvent({
        eventName: EventNames.appSaleCompleted,
        params: {
          sale_type: hasLines ? 'sale_with_products' : 'free_sale',
          is_debt: transaction.paymentTypeId === TransactionPaymentType.DEBT,
          has_variants: Number(variants.length > 0),
          has_discount: Number(discounts.length > 0),
          ...wasScanned(products),
        },
      });
    },

    // The category is reported by its translated name, so the value follows the language of the
    // app: rent is sent as "Arriendo" in Spanish.
    expenseCompletedEvent({transaction, products = []}: TransactionData) {
      const spendCategoryKey = spendCategoryIdToSpendCategoryMap[transaction.spendCategoryId ?? ''];
      createAnalyticsEvent({
        eventName: EventNames.appExpenseCompleted,
        params: {
          expense_type: getCategoryName({spendCategoryKey, t}),
          is_debt: transaction.paymentTypeId === TransactionPaymentType.DEBT,
          ...wasScanned(products),
        },
      });
    },
  };
}
