import {useNavigation, useRoute} from '@react-navigation/native';
import {DebtTabs} from '@/modules/Contact/types';
import {programmaticNavigation} from '@/modules/core/navigation/programmaticNavigation';
import {dateRangePickerStore} from '@/modules/Movements/stores/dateRangePickerStore';

interface SavedExpense {
  isDebt: boolean;
  /** By default it was just now. */
  date?: Date;
  /** Where a paid expense leads, if not to the others. */
  redirectTo?: 'Inventory';
}

/** Leads from a form to the list that holds what it saved. */
export function useOpenExpenses() {
  const navigation = useNavigation();
  const {key} = useRoute();

  return function openExpenses({isDebt, date, redirectTo}: SavedExpense) {
    // Whoever didn't wait for the answer is at something else by now.
    const isOpen = navigation.getState()?.routes.some((route) => route.key === key);
    if (!isOpen) return;

    if (!isDebt && !redirectTo) dateRangePickerStore.getState().showPeriodOf(date);
    programmaticNavigation.run(() => {
      if (isDebt) navigation.navigate('Debts', {activeTab: DebtTabs.debtsPayable});
      else if (redirectTo) navigation.navigate(redirectTo);
      else navigation.navigate('Balance', {tabId: '1'});
    });
  };
}
