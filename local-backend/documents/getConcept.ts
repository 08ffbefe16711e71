import {spendCategoryIdToSpendCategoryMap} from '@/modules/Transactions/transactionEnumerations';
import type {Formats} from './formats';

/** Most people leave the concept of an expense empty, which then goes by its category. */
export function getConcept(
  {description, spendCategoryId}: {description: string; spendCategoryId: string | null},
  {texts}: Formats,
) {
  const key = spendCategoryIdToSpendCategoryMap[spendCategoryId ?? ''];
  return description || (key && texts.app.transactions.expenseCategories[key]);
}
