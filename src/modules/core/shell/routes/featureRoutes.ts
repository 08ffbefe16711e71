import {alertsRoutes} from '@/modules/Alerts/alertsRoutes';
import {contactRoutes} from '@/modules/Contact/contactRoutes';
import {webViewRoutes} from '@/modules/core/webView/webViewRoutes';
import {digitalMenuRoutes} from '@/modules/DigitalMenu/digitalMenuRoutes';
import {employeesRoutes} from '@/modules/Employees/employeesRoutes';
import {homeRoutes} from '@/modules/HomeV2/homeRoutes';
import {inventoryRoutes} from '@/modules/Inventory/inventoryRoutes';
import {movementsRoutes} from '@/modules/Movements/movementsRoutes';
import {checklistRoutes} from '@/modules/Onboarding/checklistRoutes';
import {profileRoutes} from '@/modules/Profile/profileRoutes';
import {statisticsRoutes} from '@/modules/Statistics/statisticsRoutes';
import {storeRoutes} from '@/modules/Stores/storeRoutes';
import {transactionRoutes} from '@/modules/Transactions/transactionRoutes';
import {noticeRoutes} from '../notices/noticeRoutes';

/** What opens in the main stack. A new feature adds its routes here and nowhere else. */
export const featureRoutes = [
  alertsRoutes,
  checklistRoutes,
  contactRoutes,
  digitalMenuRoutes,
  employeesRoutes,
  homeRoutes,
  inventoryRoutes,
  movementsRoutes,
  noticeRoutes,
  profileRoutes,
  statisticsRoutes,
  storeRoutes,
  transactionRoutes,
  webViewRoutes,
];
