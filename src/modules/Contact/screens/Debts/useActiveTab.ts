import {useRoute, type RouteProp} from '@react-navigation/native';
import {DebtTabs} from '@/modules/Contact/types';
import type {Screens} from '@/modules/core/navigation/ScreenProps';

/** The tab in view, which the screen keeps among its params. */
export function useActiveTab(): DebtTabs {
  const {activeTab} = useRoute<RouteProp<Screens, 'Debts'>>().params ?? {};
  return !activeTab || activeTab === DebtTabs.debtsReceivable ? DebtTabs.debtsReceivable : DebtTabs.debtsPayable;
}
