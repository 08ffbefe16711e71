/*
 * Sets up the two swipeable tabs under the balance card: the transactions, shown first, and the
 * quick payouts. Tabs are lazy, so the payouts tab is not rendered until it is first approached.
 */
import {createMaterialTopTabNavigator} from '@react-navigation/material-top-tabs';
import {colors} from '../../components/foundations/tokens';
import {TabNavigator} from '../../components/page/TabNavigator';
import {WalletDisbursementOnDemandTab} from './WalletDisbursementOnDemandTab';
import {WalletTransactionsTab} from './WalletTransactionsTab';

export const HOME_ROUTES = {
  WALLET_TRANSACTIONS: 'wallet-transactions',
  WALLET_QUICK_DISBURSEMENT: 'wallet-quick-disbursement',
} as const;

const Tab = createMaterialTopTabNavigator();

/**
 * Without `withTabBar` the `tabBar` callback gives false and no bar is drawn, yet both routes stay
 * registered and can still be navigated to by name. `TOTAL_TABS` is written by hand and matches
 * the two screens below.
 */
export const HomeNavigator = ({withTabBar}: {withTabBar: boolean}) => (
  <Tab.Navigator
    initialRouteName={HOME_ROUTES.WALLET_TRANSACTIONS}
    tabBar={(props) => withTabBar && <TabNavigator {...props} TOTAL_TABS={2} />}
    screenOptions={{lazy: true, tabBarScrollEnabled: true, tabBarActiveTintColor: colors.neutrals[900]}}
  >
    <Tab.Screen
      name={HOME_ROUTES.WALLET_TRANSACTIONS}
      component={WalletTransactionsTab}
      options={{title: 'Transacciones'}}
    />
    <Tab.Screen
      name={HOME_ROUTES.WALLET_QUICK_DISBURSEMENT}
      component={WalletDisbursementOnDemandTab}
      options={{title: 'Envíos rápidos'}}
    />
  </Tab.Navigator>
);
