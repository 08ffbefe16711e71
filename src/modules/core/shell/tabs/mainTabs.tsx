import type {BottomTabNavigationOptions} from '@react-navigation/bottom-tabs';
import type {TFunction} from 'i18next';
import {Icon, resPx} from 'native-ui-kit';
import type {ComponentType} from 'react';
import {useTranslation} from 'react-i18next';
import {contactRoutes} from '@/modules/Contact/contactRoutes';
import {TabIcon, type TabIconName} from '@/modules/core/design/tabs/TabIcon';
import {HeaderButton} from '@/modules/core/design/topBar/HeaderButton';
import {useIconLabels} from '@/modules/core/design/useIconLabels';
import type {GlobalHeaderProps} from '@/modules/core/navigation/routes';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {PERMISSIONS} from '@/modules/core/tables/permissions';
import {isManager} from '@/modules/core/tables/roles';
import {TablesPage} from '@/modules/core/webView/TablesPage';
import {HomeLoad} from '@/modules/HomeV2/homeRoutes';
import {Inventory} from '@/modules/Inventory/inventoryRoutes';
import {MovementsLoad} from '@/modules/Movements/movementsRoutes';
import type {TabParamList} from '../routes/RootParamList';

export type TabOptions = BottomTabNavigationOptions & {globalHeaderProps?: GlobalHeaderProps};

interface TabRecord {
  name: keyof TabParamList;
  component: ComponentType<any>;
  options: TabOptions | ((screen: {navigation: AppNavigation}) => TabOptions);
}

const TAB_ICONS: Record<string, {selected: TabIconName; other: TabIconName}> = {
  Home: {selected: 'HomeActive', other: 'HomeV2'},
  Balance: {selected: 'BalanceActive', other: 'Balance'},
  Debts: {selected: 'Debts', other: 'Debts'},
  Tables: {selected: 'RestaurantActive', other: 'RestaurantDisable'},
  Inventory: {selected: 'InventoryActive', other: 'Inventory'},
  MenuInventory: {selected: 'MenuActive', other: 'MenuInventory'},
};

const getIconByRoute = (routeName: string, selected: boolean) =>
  TAB_ICONS[routeName]?.[selected ? 'selected' : 'other'];

interface ScreenOptionsProps {
  routeName: string;
  color: string;
  selected: boolean;
}

/** The icon of a tab. */
export function ScreenOptions({routeName, color, selected}: ScreenOptionsProps) {
  const name = getIconByRoute(routeName, selected);
  return name ? <TabIcon name={name} color={color} size={resPx(24)} /> : null;
}

function getMainTabs({t, isRestaurant}: {t: TFunction<any, any>; isRestaurant: boolean}): TabRecord[] {
  const inventoryTitle = t(isRestaurant ? 'bottomTabs.restaurantsInventory' : 'bottomTabs.bottomNavInventory');

  return [
    {
      name: 'Home',
      component: HomeLoad,
      options: {
        globalHeaderProps: {
          title: t('bottomTabs.bottomNavHome'),
          hasHelpIcon: true,
          hasNotificationIcon: true,
          hasStoreName: true,
          hasUserIcon: true,
        },
      },
    },
    {
      name: 'Tables',
      component: TablesPage,
      options: {globalHeaderProps: {hasHelpIcon: true, hasStoreName: true, hasUserIcon: true}},
    },
    {
      name: 'Balance',
      component: MovementsLoad,
      options: ({navigation}) => ({
        globalHeaderProps: {
          hasSearchIcon: true,
          hasStoreName: true,
          hasUserIcon: true,
          childrenRightIcons: <FilterButton onPress={() => navigation.navigate('filtersV2')} />,
        },
      }),
    },
    {
      name: 'Debts',
      component: contactRoutes.Debts.component,
      options: {
        title: t('bottomTabs.bottomNavDebts'),
        globalHeaderProps: {
          title: t('bottomTabs.bottomNavDebts'),
          hasSearchIcon: true,
          hasStoreName: true,
          hasUserIcon: true,
        },
      },
    },
    {
      name: 'Inventory',
      component: Inventory,
      options: {
        title: inventoryTitle,
        globalHeaderProps: {title: inventoryTitle, hasStoreName: true, hasUserIcon: true, hasSearchIcon: true},
        ...(isRestaurant && {
          tabBarIcon: ({color, focused}) =>
            ScreenOptions({routeName: 'MenuInventory', color: String(color), selected: focused}),
        }),
      },
    },
  ];
}

function FilterButton({onPress}: {onPress: () => void}) {
  const {filter} = useIconLabels();

  return (
    <HeaderButton label={filter} size={23} onPress={onPress}>
      <Icon name="FiltersIcon" width={resPx(23)} height={resPx(23)} />
    </HeaderButton>
  );
}

export function useMainTabs() {
  const {t} = useTranslation('translation', {keyPrefix: 'welcome'});
  const {userType, isPermissionGranted} = useStartingSession();
  const {isRestaurant} = useIsStoreTypeRestaurant();

  const isOwnerOrAdmin = isManager(userType);
  const isVisible: Record<keyof TabParamList, boolean> = {
    Home: isOwnerOrAdmin,
    Tables: isRestaurant && !isOwnerOrAdmin,
    Balance: true,
    Debts: true,
    Inventory: isPermissionGranted(PERMISSIONS.SHOW_INVENTORY),
  };

  return getMainTabs({t, isRestaurant}).filter(({name}) => isVisible[name]);
}

/** Tells the main stack which pages are tabs already. */
export function useIsDebtsTabEnable() {
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const names = useMainTabs().map(({name}) => name);

  return {
    isRestaurant,
    isDebtsTabEnable: names.includes('Debts'),
    isTablesTabEnable: names.includes('Tables'),
  };
}
