import {spendCategoryIdToSpendCategoryMap} from '@/modules/Transactions/transactionEnumerations';
import type {Formats} from './formats';

/** What a transaction is called in the lists of the app, too. */
export function getConcept(
  {description, spendCategoryId}: {description: string; spendCategoryId: string | null},
  {texts}: Formats,
) {
  const key = spendCategoryIdToSpendCategoryMap[spendCategoryId ?? ''];
  return description || (key && texts.app.transactions.expenseCategories[key]);
}
