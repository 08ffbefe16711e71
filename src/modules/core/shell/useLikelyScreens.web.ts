import {useEffect} from 'react';
import {contactRoutes} from '@/modules/Contact/contactRoutes';
import {Inventory, inventoryRoutes} from '@/modules/Inventory/inventoryRoutes';
import {MovementsLoad} from '@/modules/Movements/movementsRoutes';
import {transactionRoutes} from '@/modules/Transactions/transactionRoutes';
import {whenIdle} from '@/platform/shared/whenIdle';

/** What people do at the counter: sell, spend, take a payment, look a product up. */
const likely = [
  MovementsLoad,
  Inventory,
  ...[
    transactionRoutes.NewSaleBottomSheet,
    transactionRoutes.CreateSale,
    inventoryRoutes.SelectProduct,
    inventoryRoutes.ConfirmSelectedProducts,
    inventoryRoutes.SelectProductQuantityVariants,
    transactionRoutes.RegisterPaymentModal,
    transactionRoutes.SaleConfirmationModal,
    transactionRoutes.TransactionNewExpense,
    contactRoutes.Debts,
    contactRoutes.DebtDetail,
    contactRoutes.CreateGlobalPayment,
    contactRoutes.CreatePayment,
    contactRoutes.ContactV2,
    contactRoutes.ContactDetailV2,
    transactionRoutes.TransactionDetail,
    inventoryRoutes.EditProductPage,
  ].map(({component}) => component),
];

interface Connection {
  saveData?: boolean;
  type?: string;
}

/** Only some browsers tell. */
function isMetered() {
  const {connection} = navigator as {connection?: Connection};
  return connection?.saveData || connection?.type === 'cellular';
}

let hasStarted = false;

/** Loads one screen after the other. What doesn't arrive is asked for again when somebody opens it. */
async function loadAll() {
  for (const {preload} of likely) {
    await preload?.().catch(() => {});
    await new Promise<void>((resolve) => whenIdle(resolve, 0));
  }
}

/** Screens that were never opened couldn't load any more once the connection is gone. */
export function useLikelyScreens() {
  useEffect(() => {
    // A development server would have to bundle each of them.
    if (__DEV__ || hasStarted || isMetered()) return;
    hasStarted = true;
    whenIdle(loadAll);
  }, []);
}
