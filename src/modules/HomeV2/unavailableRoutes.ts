import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import type {RouteRecord} from '@/modules/core/navigation/RouteRecord';

/** Areas that the home, the inbox and the wallet offer, but that this app doesn't have. */
export type UnavailableParamList = {
  B2B: undefined;
  B2BBuyerExperience: undefined;
  B2BRetailers: {directions?: string; idItem?: string} | undefined;
  ExtraIncome: {screen: 'ExtraIncomeWebview'; params?: {webviewPath?: string}} | undefined;
  GAMIFICATION: undefined;
  OrderSC: {screen: 'OrdersHome'; redirectTo: null} | undefined;
  SALES_EXPENSE: {screen: 'freeSale'; params?: {origin?: string}} | undefined;
};

const Unavailable = lazyScreen(() => import('./screens/Unavailable'), 'Unavailable');

const names: (keyof UnavailableParamList)[] = [
  'B2B',
  'B2BBuyerExperience',
  'B2BRetailers',
  'ExtraIncome',
  'GAMIFICATION',
  'OrderSC',
  'SALES_EXPENSE',
];

export const unavailableRoutes: RouteRecord<keyof UnavailableParamList>[] = names.map((name) => ({
  name,
  component: Unavailable,
  options: {headerShown: true, globalHeaderProps: {isSimpleHeader: true}},
}));
