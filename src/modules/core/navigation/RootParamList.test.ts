import {HelpApp} from '@/legacy-microfrontends/Help';
import {WalletApp} from '@/legacy-microfrontends/Wallet';
import {bottomSheetRoutes} from '@/modules/Contact/bottomSheetRoutes';
import {contactsV2ModalsRoutes, contactsV2Routes} from '@/modules/Contact/contactsV2Routes';
import {debtsRoutes} from '@/modules/Contact/debtsRoutes';
import {employeesRoutes} from '@/modules/Employees/employeesRoutes';
import {unavailableRoutes} from '@/modules/HomeV2/unavailableRoutes';
import {inventoryModalsRoutes, inventoryRoutes} from '@/modules/Inventory/inventoryRoutes';
import {productScannerRoutes} from '@/modules/Inventory/productScannerRoutes';
import {movementsModalsRoutes, movementsRoutes} from '@/modules/Movements/movementsRoutes';
import {digitalMenuRoutes} from '@/modules/Onboarding/digitalMenuRoutes';
import {onboardingModalsRoutes, REGISTER_SUSPENDED_ROUTE} from '@/modules/Onboarding/onboardingRoutes';
import {storeModalRoutes, storeRoutes} from '@/modules/Onboarding/storeRoutes';
import {statisticsRoutes} from '@/modules/Statistics/statisticsRoutes';
import {printerModalsRoutes, printerRoutes} from '@/modules/Transactions/printerRoutes';
import {transactionModalsRoutes, transactionRoutes} from '@/modules/Transactions/transactionRoutes';

const mainStack = [
  ...bottomSheetRoutes,
  ...contactsV2ModalsRoutes,
  ...contactsV2Routes,
  ...debtsRoutes,
  ...digitalMenuRoutes,
  ...employeesRoutes,
  ...inventoryModalsRoutes,
  ...inventoryRoutes,
  ...movementsModalsRoutes,
  ...movementsRoutes,
  ...onboardingModalsRoutes,
  ...printerModalsRoutes,
  ...printerRoutes,
  ...productScannerRoutes,
  ...statisticsRoutes,
  ...storeModalRoutes,
  ...storeRoutes,
  ...transactionModalsRoutes,
  ...transactionRoutes,
  ...unavailableRoutes,
  REGISTER_SUSPENDED_ROUTE,
  HelpApp,
  WalletApp,
];

test('no two features mount a screen under the same name', () => {
  const names = mainStack.map(({name}) => name);
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

// Files that import each other can leave a component empty when its table is built.
test('every screen has something to show', () => {
  expect(mainStack.filter(({component}) => !component).map(({name}) => name)).toEqual([]);
});
