import {AlertsInBoxNavigator} from '@/modules/Alerts/alertsRoutes';
import {debtsRoutes} from '@/modules/Contact/debtsRoutes';
import {employeesRoutes} from '@/modules/Employees/employeesRoutes';
import {ProfileNavigator} from '@/modules/Employees/profileRoutes';
import {inventoryRoutes} from '@/modules/Inventory/inventoryRoutes';
import {digitalMenuRoutes} from '@/modules/Onboarding/digitalMenuRoutes';
import {statisticsRoutes} from '@/modules/Statistics/statisticsRoutes';
import {virtualAssistantRoutes} from '../webView/virtualAssistantRoutes';
import {lazyScreen} from './lazyScreen';
import type {RouteRecord} from './RouteRecord';

/** Pages that open above the tabs. */
export const sharedRoutes: RouteRecord[] = [
  {name: 'Inbox', component: AlertsInBoxNavigator, options: {headerShown: false}},
  {
    name: 'DetailBanner',
    component: lazyScreen(() => import('../webView/DetailBanner'), 'DetailBanner'),
    options: {headerShown: true, globalHeaderProps: {isSimpleHeader: true}},
  },
  {name: 'Profile', component: ProfileNavigator, options: {headerShown: false}},
  ...employeesRoutes,
  ...statisticsRoutes,
  ...digitalMenuRoutes,
  ...inventoryRoutes,
  ...debtsRoutes,
  ...virtualAssistantRoutes,
];
