import {ExpenseCategoryType} from '@/modules/Transactions/transactionEnumerations';
import {isOnCredit} from '@/modules/Transactions/utils/isOnCredit';
import type {NewExpenseFormValues} from './validationSchemaNewExpenseForm';

const {ServicesPublic, Rent, Payroll, ProductInsumos} = ExpenseCategoryType;
/** Their supplier matters only while they are owed. */
const WITHOUT_SUPPLIER: string[] = [ServicesPublic, Rent, Payroll];

type DecidingValues = Pick<
  NewExpenseFormValues,
  'transactionStatusId' | 'paymentTypeId' | 'spendCategoryId' | 'contactId'
>;

/** Which fields an expense has and whether its supplier is missing. */
export function validator({transactionStatusId, paymentTypeId, spendCategoryId, contactId}: DecidingValues) {
  const isByCredit = isOnCredit(transactionStatusId, paymentTypeId);

  return {
    isOnCredit: isByCredit,
    isRequired: isByCredit && !contactId,
    showAlert: spendCategoryId === Payroll,
    showContacts: isByCredit || !WITHOUT_SUPPLIER.includes(spendCategoryId),
    showProducts: spendCategoryId === ProductInsumos,
  };
}
