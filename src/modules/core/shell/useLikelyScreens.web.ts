import {useEffect} from 'react';
import {contactRoutes} from '@/modules/Contact/contactRoutes';
import {Inventory, inventoryRoutes} from '@/modules/Inventory/inventoryRoutes';
import {MovementsLoad} from '@/modules/Movements/movementsRoutes';
import {transactionRoutes} from '@/modules/Transactions/transactionRoutes';
import {whenIdle} from '@/platform/shared/whenIdle';

/** A sale, for which a customer stands waiting. */
const sale = [
  MovementsLoad,
  ...[transactionRoutes.NewSaleBottomSheet, transactionRoutes.CreateSale, transactionRoutes.SaleConfirmationModal].map(
    ({component}) => component,
  ),
];

/** What else people do at the counter: write down a new client, look a product up, spend, take a payment. */
const others = [
  Inventory,
  ...[
    contactRoutes.AddContactBottomSheetV2,
    contactRoutes.AddContactV2,
    inventoryRoutes.SelectProduct,
    inventoryRoutes.ConfirmSelectedProducts,
    inventoryRoutes.SelectProductQuantityVariants,
    transactionRoutes.RegisterPaymentModal,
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

/** What the line is good for. Only some browsers tell. */
function chooseScreens() {
  const {connection} = navigator as {connection?: Connection};
  if (connection?.saveData) return [];
  return connection?.type === 'cellular' ? sale : [...sale, ...others];
}

let hasStarted = false;

/** Loads one screen after the other. What doesn't arrive is asked for again when somebody opens it. */
async function loadAll() {
  for (const {preload} of chooseScreens()) {
    await preload?.().catch(() => {});
    await new Promise<void>((resolve) => whenIdle(resolve, 0));
  }
}

/** Screens that were never opened couldn't load any more once the connection is gone. */
export function useLikelyScreens() {
  useEffect(() => {
    // A development server would have to bundle each of them.
    if (__DEV__ || hasStarted) return;
    hasStarted = true;
    whenIdle(loadAll);
  }, []);
}
