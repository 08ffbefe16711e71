import {useState} from 'react';
import {useFeatureOnboarding} from '@/modules/Onboarding/hooks/useFeatureOnboarding';

/** Leads somebody through a first expense: the category, then the value. */
export function useNewExpenseTooltips() {
  const isFirstExpense = !useFeatureOnboarding().isTaskCompleted('create_expense');
  const [shown, setShown] = useState<'first' | 'second' | undefined>('first');
  const hide = () => setShown(undefined);

  return {
    showFirstTooltip: isFirstExpense && shown === 'first',
    showSecondTooltip: isFirstExpense && shown === 'second',
    handleCategorySelected: () => setShown('second'),
    handleFirstTooltipHide: hide,
    handleSecondTooltipHide: hide,
  };
}
