import {useNavigation, useRoute} from '@react-navigation/native';
import {DebtTabs} from '@/modules/Contact/types';
import {programmaticNavigation} from '@/modules/core/navigation/programmaticNavigation';
import {useShowMovement, type SavedMovement} from '@/modules/Movements/hooks/useShowMovement';

interface SavedExpense {
  expense: SavedMovement;
  isDebt: boolean;
  /** Where a paid expense leads, if not to the others. */
  redirectTo?: 'Inventory';
}

/** Leads from a form to the list that holds what it saved. */
export function useOpenExpenses() {
  const navigation = useNavigation();
  const {key} = useRoute();
  const showMovement = useShowMovement();

  return function openExpenses({expense, isDebt, redirectTo}: SavedExpense) {
    // Whoever didn't wait for the answer is at something else by now.
    const isOpen = navigation.getState()?.routes.some((route) => route.key === key);
    if (!isOpen) return;

    if (!isDebt) showMovement(expense);
    programmaticNavigation.run(() => {
      if (isDebt) navigation.navigate('Debts', {activeTab: DebtTabs.debtsPayable});
      else if (redirectTo) navigation.navigate(redirectTo);
      else navigation.navigate('Balance', {tabId: '1'});
    });
  };
}
