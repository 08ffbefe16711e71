import {t} from 'i18next';
import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {RouteRecord} from '@/modules/core/navigation/RouteRecord';
import type {TaskMetadata} from '@/modules/Onboarding/types';
import type {PaidOrCredit, PosTransactionData, Transaction} from './types';

export type TransactionParamList = {
  /** With `isPayment`, the screen shows the payment `paymentId` made on the transaction. */
  TransactionDetail: {transactionId: string; isPayment?: boolean; paymentId?: string; isExpense?: boolean};
  TransactionNewExpense:
    | {
        tabId?: PaidOrCredit;
        category?: {id: string; disabled: boolean};
        /** Where to go once a paid expense is saved, if not to the Balance tab. */
        redirectToAfterCreate?: 'Inventory';
      }
    | undefined;
  TransactionEditNewExpense: {transactionId: string};
  CreateSale: {saleStatus?: PaidOrCredit; withProducts?: boolean} | undefined;
  EmptyProducts: {saleStatus?: PaidOrCredit} | undefined;
  EditSale: {transactionId: string};
  TransactionReceipt: {transaction: Transaction};
  PosTransactionStatus: {
    mposTrxStatus: 'created' | 'inProgress' | 'creationWarning';
    /** 1 for a sale on credit. */
    transactionType: number;
    transactionData: PosTransactionData;
    newTrxFormData?: Record<string, unknown>;
  };
};

export type TransactionModalsParamList = {
  /** With `isPayment`, the id is that of a payment. */
  DeleteTransaction: {transactionId: string; isPayment?: boolean};
  NewSaleBottomSheet:
    | {
        origin?: 'Home' | 'BALANCE' | 'DEBT';
        redirectClosePath?: 'Home' | 'Balance';
        featureOnboardingOrigin?: 'widget';
      }
    | undefined;
  DownloadReceipt: {transactionId: string};
  SaleConfirmationModal: {
    transactionDetail: {transaction: Pick<Transaction, 'id' | 'value'>};
    contact?: {name?: string};
    isDebt?: boolean;
  };
  RegisterPaymentModal: {totalAmount?: number} | undefined;
  CreateSaleSuccessDrawer: TaskMetadata | undefined;
};

export const transactionRoutes: RouteRecord<keyof TransactionParamList>[] = [
  {
    name: 'TransactionDetail',
    component: placeholderScreen('TransactionDetail'),
    options: ({route}: {route: {params?: {isExpense?: boolean}}}) =>
      titled(route.params?.isExpense ? 'transactions.expenseTitle' : 'transactions.saleTitle'),
  },
  {
    name: 'TransactionNewExpense',
    component: lazyScreen(() => import('./screens/NewExpense/NewExpenseCreate'), 'NewExpenseCreate'),
    options: () => titled('transactions.newExpense.title'),
  },
  {
    name: 'TransactionEditNewExpense',
    component: lazyScreen(() => import('./screens/EditExpense/NewExpenseEdit'), 'NewExpenseEdit'),
    options: () => titled('transactions.newExpense.title'),
  },
  {
    name: 'CreateSale',
    component: lazyScreen(() => import('./screens/CreateSale/CreateSale'), 'CreateSale'),
    options: () => titled('transactions.createFreeSale.title'),
  },
  {
    name: 'EmptyProducts',
    component: placeholderScreen('EmptyProducts'),
    options: () => titled('transactions.createFreeSale.title'),
  },
  {
    name: 'EditSale',
    component: lazyScreen(() => import('./screens/EditSale/EditSale'), 'EditSale'),
    options: () => titled('transactions.editSale'),
  },
  {
    name: 'TransactionReceipt',
    component: placeholderScreen('TransactionReceipt'),
    options: () => titled('transactions.recipt.title'),
  },
  {
    name: 'PosTransactionStatus',
    component: placeholderScreen('PosTransactionStatus'),
    options: {globalHeaderProps: {isSimpleHeader: true}},
  },
];

export const transactionModalsRoutes: RouteRecord<keyof TransactionModalsParamList>[] = [
  {
    name: 'DeleteTransaction',
    component: lazyScreen(() => import('./screens/DeleteTransaction/DeleteTransaction'), 'DeleteTransaction', null),
  },
  {
    name: 'NewSaleBottomSheet',
    component: lazyScreen(() => import('./screens/NewSaleBottomSheet/NewSaleBottomSheet'), 'NewSaleBottomSheet', null),
  },
  {name: 'DownloadReceipt', component: placeholderScreen('DownloadReceipt')},
  {
    name: 'SaleConfirmationModal',
    component: lazyScreen(
      () => import('./screens/SaleConfirmationModal/SaleConfirmationModal'),
      'SaleConfirmationModal',
      null,
    ),
  },
  {
    name: 'RegisterPaymentModal',
    component: lazyScreen(
      () => import('./screens/RegisterPaymentModal/RegisterPaymentModal'),
      'RegisterPaymentModal',
      null,
    ),
  },
  {
    name: 'CreateSaleSuccessDrawer',
    component: lazyScreen(
      () => import('./screens/SaleTaskSuccessDrawer/SaleTaskSuccessDrawer'),
      'SaleTaskSuccessDrawer',
      null,
    ),
  },
];

function titled(key: string) {
  const title = t(key);
  return {title, globalHeaderProps: {isSimpleHeader: true, title}};
}
