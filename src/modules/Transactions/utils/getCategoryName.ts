import type {TFunction} from 'i18next';
import type {SpendCategoryKey} from '@/modules/Transactions/transactionEnumerations';

/** What an expense was for, in the user's language. */
export const getCategoryName = ({spendCategoryKey, t}: {spendCategoryKey?: SpendCategoryKey; t: TFunction}) =>
  spendCategoryKey ? t(`transactions.expenseCategories.${spendCategoryKey}`) : '';
