import type {TFunction} from 'i18next';
import type {ContactTransaction} from '@/modules/Contact/types';
import {spendCategoryIdToSpendCategoryMap} from '@/modules/Transactions/transactionEnumerations';
import {getCategoryName} from '@/modules/Transactions/utils/getCategoryName';

/** Most people leave the concept of an expense empty, which then goes by its category. */
export const getDebtTitle = ({description, spendCategoryId}: ContactTransaction, t: TFunction) =>
  description || getCategoryName({spendCategoryKey: spendCategoryIdToSpendCategoryMap[spendCategoryId ?? ''], t});
