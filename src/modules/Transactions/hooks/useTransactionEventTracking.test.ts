/*
 * Calls the event methods of the hook with small transactions and compares the parameters that
 * reach the mocked analytics function. The first import is there for its effect alone: it adds
 * texts, and one case expects a translated category name.
 */
import '@/modules/core/language/addSignedInTexts';
import {renderHook} from '@testing-library/react-native';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {ExpenseCategoryType} from '@/modules/Transactions/transactionEnumerations';
import type {TransactionData} from '@/modules/Transactions/types';
import {useTransactionEventTracking} from './useTransactionEventTracking';

// Jest lifts this above the imports, so the hook gets the mock as well.
jest.mock('@/modules/core/analytics/createAnalyticsEvent', () => ({createAnalyticsEvent: jest.fn()}));

const rice = {id: 'rice', productId: 'rice', name: 'Arroz', amount: 1};
const paid = {paymentTypeId: 1} as TransactionData['transaction'];
/**
 * The cases expect `is_debt` to be true for type 6 and false for type 1.
 */
const owed = {...paid, paymentTypeId: 6};

// The first case has no products, so `sku_scanner` must be absent there and not false; an extra
// key would fail the comparison.
it.each([
  {
    event: 'saleCompletedEvent' as const,
    data: {transaction: paid},
    params: {sale_type: 'free_sale', is_debt: false, has_variants: 0, has_discount: 0},
  },
  {
    event: 'saleCompletedEvent' as const,
    data: {
      transaction: owed,
      products: [rice, {...rice, isByScanner: true}],
      discounts: [{id: '', name: '', value: 1}],
    },
    params: {sale_type: 'sale_with_products', is_debt: true, has_variants: 0, has_discount: 1, sku_scanner: true},
  },
  {
    event: 'expenseCompletedEvent' as const,
    data: {transaction: {...paid, spendCategoryId: ExpenseCategoryType.Rent}, products: [rice]},
    params: {expense_type: 'Arriendo', is_debt: false, sku_scanner: false},
  },
])('reports $params', ({event, data, params}) => {
  renderHook(useTransactionEventTracking).result.current[event](data);
  // The mock keeps its calls from case to case, so just the last one is compared.
  expect(createAnalyticsEvent).toHaveBeenLastCalledWith({eventName: expect.any(String), params});
});
