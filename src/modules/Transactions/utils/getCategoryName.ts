import type {TFunction} from 'i18next';

/** What an expense was for, in the user's language. */
export const getCategoryName = ({spendCategoryKey, t}: {spendCategoryKey?: string; t: TFunction}) =>
  spendCategoryKey ? t(`transactions.expenseCategories.${spendCategoryKey}`) : '';
