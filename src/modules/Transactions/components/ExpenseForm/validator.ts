import {ExpenseCategoryType, TransactionPaymentType, TransactionStatus} from '@/modules/Transactions/transactionEnumerations';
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
  // One that was paid off since is still on credit: its payments belong to the supplier.
  const isOnCredit =
    transactionStatusId === TransactionStatus.PENDING || paymentTypeId === TransactionPaymentType.DEBT;

  return {
    isOnCredit,
    isRequired: isOnCredit && !contactId,
    showAlert: spendCategoryId === Payroll,
    showContacts: isOnCredit || !WITHOUT_SUPPLIER.includes(spendCategoryId),
    showProducts: spendCategoryId === ProductInsumos,
  };
}
