import type {TFunction} from 'i18next';
import {spendCategoryIdToSpendCategoryMap} from '@/modules/Transactions/transactionEnumerations';
import {getCategoryName} from './getCategoryName';

interface Described {
  description: string;
  spendCategoryId?: string | null;
}

/** Most people leave the concept of an expense empty, which then goes by its category. */
export const getConcept = ({description, spendCategoryId}: Described, t: TFunction) =>
  description || getCategoryName({spendCategoryKey: spendCategoryIdToSpendCategoryMap[spendCategoryId ?? ''], t});
