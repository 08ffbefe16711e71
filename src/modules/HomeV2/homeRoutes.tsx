import {resPx} from 'native-ui-kit';
import {View} from 'react-native';
import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {titled, type FeatureRoutes} from '@/modules/core/navigation/routes';
import {HomeSkeletonLoader} from './components/HomeSkeletonLoader';

/** The Home tab. A campaign's link brings the two ids. */
export const HomeLoad = lazyScreen(
  () => import('./screens/Home/HomeLoad'),
  'HomeLoad',
  <View style={{paddingTop: resPx(16)}}>
    <HomeSkeletonLoader />
  </View>,
);

export type HomeParams = {attributionId?: string; campaignId?: string} | undefined;

/** Areas that the home, the inbox and the wallet offer. Of most the app has nothing, of the extra income the balance. */
export type HomeParamList = {
  B2B: undefined;
  B2BBuyerExperience: undefined;
  B2BRetailers: {directions?: string; idItem?: string} | undefined;
  ExtraIncome: {screen: 'ExtraIncomeWebview'; params?: {webviewPath?: string}} | undefined;
  GAMIFICATION: undefined;
  OrderSC: {screen: 'OrdersHome'; redirectTo: null} | undefined;
};

const unavailable = {
  component: lazyScreen(() => import('./screens/Unavailable'), 'Unavailable'),
  options: titled(''),
};

export const homeRoutes: FeatureRoutes<HomeParamList> = {
  B2B: unavailable,
  B2BBuyerExperience: unavailable,
  B2BRetailers: unavailable,
  ExtraIncome: {
    component: lazyScreen(() => import('./screens/ExtraIncome'), 'ExtraIncome'),
    options: titled('home.extraIncome.title'),
  },
  GAMIFICATION: unavailable,
  OrderSC: unavailable,
};
