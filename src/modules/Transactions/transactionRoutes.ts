import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {titled, type FeatureRoutes} from '@/modules/core/navigation/routes';
import type {TaskMetadata} from '@/modules/Onboarding/types';
import type {PosTrxStatus} from './transactionEnumerations';
import type {ExpenseCategoryPreset, PaidOrCredit, PosTransactionData, Transaction} from './types';

export type TransactionParamList = {
  CreateSale: {saleStatus?: PaidOrCredit; withProducts?: boolean} | undefined;
  EmptyProducts: {saleStatus?: PaidOrCredit} | undefined;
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
  EmptyProducts: {
    component: lazyScreen(() => import('./screens/EmptyProducts/EmptyProducts'), 'EmptyProducts'),
    options: titled('transactions.createFreeSale.title'),
  },
  EditSale: {
    component: lazyScreen(() => import('./screens/EditSale/EditSale'), 'EditSale'),
    options: titled('transactions.editSale'),
  },
  NewSaleBottomSheet: {
    component: lazyScreen(() => import('./screens/NewSaleBottomSheet/NewSaleBottomSheet'), 'NewSaleBottomSheet', null),
    isSheet: true,
  },
  RegisterPaymentModal: {
    component: lazyScreen(
      () => import('./screens/RegisterPaymentModal/RegisterPaymentModal'),
      'RegisterPaymentModal',
      null,
    ),
    isSheet: true,
  },
  SaleConfirmationModal: {
    component: lazyScreen(
      () => import('./screens/SaleConfirmationModal/SaleConfirmationModal'),
      'SaleConfirmationModal',
      null,
    ),
    isSheet: true,
  },
  CreateSaleSuccessDrawer: {
    component: lazyScreen(
      () => import('./screens/SaleTaskSuccessDrawer/SaleTaskSuccessDrawer'),
      'SaleTaskSuccessDrawer',
      null,
    ),
    isSheet: true,
  },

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
  DeleteTransaction: {
    component: lazyScreen(() => import('./screens/DeleteTransaction/DeleteTransaction'), 'DeleteTransaction', null),
    isSheet: true,
  },
  DownloadReceipt: {
    component: lazyScreen(() => import('./screens/DownloadReceipt/DownloadReceipt'), 'DownloadReceipt', null),
    isSheet: true,
  },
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
  PrinterConfigModal: {
    component: lazyScreen(() => import('./screens/PrinterConfigModal/PrinterConfigModal'), 'PrinterConfigModal', null),
    isSheet: true,
  },
};
