import type {StackCardInterpolationProps, StackNavigationOptions} from '@react-navigation/stack';
import {bottomSheetRoutes} from '@/modules/Contact/bottomSheetRoutes';
import {contactsV2ModalsRoutes} from '@/modules/Contact/contactsV2Routes';
import {
  ConfirmEmployeeModal,
  EmployeeDeleteModal,
  PermissionsModal,
  SelectCountryModal,
  SelectRoleModal,
} from '@/modules/Employees/employeesRoutes';
import {inventoryModalsRoutes} from '@/modules/Inventory/inventoryRoutes';
import {DateRangePickerModal, movementsModalsRoutes} from '@/modules/Movements/movementsRoutes';
import {onboardingModalsRoutes, TaskFlowModal} from '@/modules/Onboarding/onboardingRoutes';
import {storeModalRoutes} from '@/modules/Onboarding/storeRoutes';
import {printerModalsRoutes} from '@/modules/Transactions/printerRoutes';
import {transactionModalsRoutes} from '@/modules/Transactions/transactionRoutes';
import {lazyScreen} from './lazyScreen';
import type {RouteRecord} from './RouteRecord';

const LegalNotificationModal = lazyScreen(
  () => import('../notices/LegalNotificationModal'),
  'LegalNotificationModal',
  null,
);
const CompleteProfileModal = lazyScreen(
  () => import('../notices/CompleteProfileModal'),
  'CompleteProfileModal',
  null,
);

/** The sheet slides up, passes its place by a little and settles; the page below darkens. */
function slideUp({current: {progress}, layouts: {screen}}: StackCardInterpolationProps) {
  return {
    cardStyle: {
      opacity: progress,
      transform: [
        {translateY: progress.interpolate({inputRange: [0, 0.8, 1], outputRange: [screen.height, -20, 0]})},
      ],
    },
    overlayStyle: {
      backgroundColor: '#000000',
      opacity: progress.interpolate({inputRange: [0, 1], outputRange: [0, 0.3]}),
    },
  };
}

export const globalModalScreenOptions: StackNavigationOptions = {
  presentation: 'transparentModal',
  headerShown: false,
  // In browsers nothing moves unless it is asked for.
  animation: 'default',
  cardStyle: {backgroundColor: 'transparent', overflow: 'visible'},
  cardStyleInterpolator: slideUp,
  gestureEnabled: true,
  gestureDirection: 'vertical',
  gestureResponseDistance: 100,
  cardOverlayEnabled: true,
};

/** Sheets, drawers and questions that open over the current page. */
export const sharedModals: RouteRecord[] = [
  {name: 'confirmEmployee', component: ConfirmEmployeeModal},
  {name: 'selectCountry', component: SelectCountryModal},
  {name: 'selectRole', component: SelectRoleModal},
  {name: 'deleteEmployee', component: EmployeeDeleteModal},
  {name: 'selectPermissions', component: PermissionsModal},
  {name: 'legalNotification', component: LegalNotificationModal},
  {name: 'CompleteProfileModal', component: CompleteProfileModal},
  {name: 'TaskFlowModal', component: TaskFlowModal},
  {name: 'DateRangePickerModal', component: DateRangePickerModal},
  ...inventoryModalsRoutes,
  ...movementsModalsRoutes,
  ...bottomSheetRoutes,
  ...transactionModalsRoutes,
  ...storeModalRoutes,
  ...contactsV2ModalsRoutes,
  ...onboardingModalsRoutes,
  ...printerModalsRoutes,
];
