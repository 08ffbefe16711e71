import {t} from 'i18next';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {RouteRecord} from '@/modules/core/navigation/RouteRecord';

export type TransactionParamList = {
  TransactionDetail: {transactionId: string; isPayment?: boolean; paymentId?: string; isExpense?: boolean};
  TransactionNewExpense: undefined;
  TransactionEditNewExpense: undefined;
  CreateSale: undefined;
  EmptyProducts: undefined;
  EditSale: undefined;
  TransactionReceipt: undefined;
  PosTransactionStatus: undefined;
};

export type TransactionModalsParamList = {
  DeleteTransaction: undefined;
  NewSaleBottomSheet: undefined;
  DownloadReceipt: undefined;
  SaleConfirmationModal: undefined;
  RegisterPaymentModal: undefined;
  CreateSaleSuccessDrawer: undefined;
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
    component: placeholderScreen('TransactionNewExpense'),
    options: () => titled('transactions.newExpense.title'),
  },
  {
    name: 'TransactionEditNewExpense',
    component: placeholderScreen('TransactionEditNewExpense'),
    options: () => titled('transactions.newExpense.title'),
  },
  {
    name: 'CreateSale',
    component: placeholderScreen('CreateSale'),
    options: () => titled('transactions.createFreeSale.title'),
  },
  {
    name: 'EmptyProducts',
    component: placeholderScreen('EmptyProducts'),
    options: () => titled('transactions.createFreeSale.title'),
  },
  {
    name: 'EditSale',
    component: placeholderScreen('EditSale'),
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
  {name: 'DeleteTransaction', component: placeholderScreen('DeleteTransaction')},
  {name: 'NewSaleBottomSheet', component: placeholderScreen('NewSaleBottomSheet')},
  {name: 'DownloadReceipt', component: placeholderScreen('DownloadReceipt')},
  {name: 'SaleConfirmationModal', component: placeholderScreen('SaleConfirmationModal')},
  {name: 'RegisterPaymentModal', component: placeholderScreen('RegisterPaymentModal')},
  {name: 'CreateSaleSuccessDrawer', component: placeholderScreen('CreateSaleSuccessDrawer')},
];

function titled(key: string) {
  const title = t(key);
  return {title, globalHeaderProps: {isSimpleHeader: true, title}};
}
