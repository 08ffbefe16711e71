import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {lazySheet} from '@/modules/core/navigation/lazySheet';
import {titled, type FeatureRoutes} from '@/modules/core/navigation/routes';
import type {TaskMetadata} from '@/modules/Onboarding/types';
import type {PosTrxStatus} from './transactionEnumerations';
import type {ExpenseCategoryPreset, PaidOrCredit, PosTransactionData, Transaction} from './types';

export type TransactionParamList = {
  CreateSale: {saleStatus?: PaidOrCredit; withProducts?: boolean} | undefined;
  EditSale: {transactionId: string};
  NewSaleBottomSheet:
    | {
        origin?: 'Home' | 'BALANCE' | 'DEBT';
        redirectClosePath?: 'Home' | 'Balance';
        featureOnboardingOrigin?: 'widget';
      }
    | undefined;
  RegisterPaymentModal: {totalAmount?: number} | undefined;
  SaleConfirmationModal: {
    transactionDetail: {transaction: Pick<Transaction, 'id' | 'value'>};
    contact?: {name?: string};
    isDebt?: boolean;
    /** What of it is paid already. */
    paid?: number;
  };
  CreateSaleSuccessDrawer: TaskMetadata | undefined;

  TransactionNewExpense:
    | {
        tabId?: PaidOrCredit;
        category?: ExpenseCategoryPreset;
        /** Where to go once a paid expense is saved, if not to the Balance tab. */
        redirectToAfterCreate?: 'Inventory';
      }
    | undefined;
  TransactionEditNewExpense: {transactionId: string};

  /** With `isPayment`, the screen shows the payment `paymentId` made on the transaction. */
  TransactionDetail: {transactionId: string; isPayment?: boolean; paymentId?: string; isExpense?: boolean};
  /** With `isPayment`, the id is that of a payment. */
  DeleteTransaction: {transactionId: string; isPayment?: boolean};
  DownloadReceipt: {transactionId: string};
  TransactionReceipt: {transaction: Transaction};
  PosTransactionStatus: {
    mposTrxStatus: PosTrxStatus;
    /** 1 for a sale on credit. */
    transactionType: number;
    transactionData: PosTransactionData;
    newTrxFormData?: Record<string, unknown>;
  };
  Printer: undefined;
  PrinterConfigModal: undefined;
};

export const transactionRoutes: FeatureRoutes<TransactionParamList> = {
  CreateSale: {
    component: lazyScreen(() => import('./screens/CreateSale/CreateSale'), 'CreateSale'),
    options: titled('transactions.createFreeSale.title'),
  },
  EditSale: {
    component: lazyScreen(() => import('./screens/EditSale/EditSale'), 'EditSale'),
    options: titled('transactions.editSale'),
  },
  NewSaleBottomSheet: lazySheet(() => import('./screens/NewSaleBottomSheet/NewSaleBottomSheet'), 'NewSaleBottomSheet'),
  RegisterPaymentModal: lazySheet(
    () => import('./screens/RegisterPaymentModal/RegisterPaymentModal'),
    'RegisterPaymentModal',
  ),
  SaleConfirmationModal: lazySheet(
    () => import('./screens/SaleConfirmationModal/SaleConfirmationModal'),
    'SaleConfirmationModal',
  ),
  CreateSaleSuccessDrawer: lazySheet(
    () => import('./screens/SaleTaskSuccessDrawer/SaleTaskSuccessDrawer'),
    'SaleTaskSuccessDrawer',
  ),

  TransactionNewExpense: {
    component: lazyScreen(() => import('./screens/NewExpense/NewExpenseCreate'), 'NewExpenseCreate'),
    options: titled('transactions.newExpense.title'),
  },
  TransactionEditNewExpense: {
    component: lazyScreen(() => import('./screens/EditExpense/NewExpenseEdit'), 'NewExpenseEdit'),
    options: titled('transactions.newExpense.title'),
  },

  TransactionDetail: {
    component: lazyScreen(() => import('./screens/TransactionDetail/TransactionDetail'), 'TransactionDetail'),
    options: ({route: {params}}) => {
      if (params.isPayment) return titled('transactions.paymentTitle');
      return titled(params.isExpense ? 'transactions.expenseTitle' : 'transactions.saleTitle');
    },
  },
  DeleteTransaction: lazySheet(() => import('./screens/DeleteTransaction/DeleteTransaction'), 'DeleteTransaction'),
  DownloadReceipt: lazySheet(() => import('./screens/DownloadReceipt/DownloadReceipt'), 'DownloadReceipt'),
  TransactionReceipt: {
    component: lazyScreen(
      () => import('./screens/TransactionReceipt/TransactionReceiptPageLoad'),
      'TransactionReceiptPageLoad',
    ),
    options: titled('transactions.recipt.title'),
  },
  PosTransactionStatus: {
    component: lazyScreen(() => import('./screens/PosTransactionStatus/PosTransactionStatus'), 'PosTransactionStatus'),
    options: titled(''),
  },
  Printer: {
    component: lazyScreen(() => import('./screens/Printer/Printer'), 'Printer'),
    options: titled('print.headerTitle'),
  },
  PrinterConfigModal: lazySheet(() => import('./screens/PrinterConfigModal/PrinterConfigModal'), 'PrinterConfigModal'),
};
