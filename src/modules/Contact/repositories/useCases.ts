import type {ContactsRepository, GetContactsParams, NewContact} from './apiContactsRepository';
import type {
  DebtsRepository,
  GetContactsDebtsParams,
  GetTransactionsByContactParams,
} from './apiDebtsRepository';
import type {ChangedPayment, NewPayment, PaymentsRepository} from './apiPaymentsRepository';

export const getContacts = (repository: ContactsRepository) => (params: GetContactsParams) =>
  repository.getContacts(params);

export const addContact =
  (repository: ContactsRepository) => (contact: NewContact, storeId: string, submitKey: string) =>
    repository.addContact(contact, storeId, submitKey);

export const getContactsDebts = (repository: DebtsRepository) => (params: GetContactsDebtsParams) =>
  repository.getContactsDebts(params);

export const getBalanceDebts = (repository: DebtsRepository) => (storeId: string) =>
  repository.getBalanceDebts(storeId);

export const getBalanceDebtsByContact = (repository: DebtsRepository) => (storeId: string, contactId: string) =>
  repository.getBalanceDebtsByContact(storeId, contactId);

export const getTransactionsByContact = (repository: DebtsRepository) => (params: GetTransactionsByContactParams) =>
  repository.getTransactionsByContact(params);

export const createPayments = (repository: PaymentsRepository) => (payments: NewPayment[], submitKey: string) =>
  repository.createPayments(payments, submitKey);

export const updatePayments = (repository: PaymentsRepository) => (payments: ChangedPayment[]) =>
  repository.updatePayments(payments);

export const getPaymentByTransactionId = (repository: PaymentsRepository) => (transactionId: string) =>
  repository.getPaymentsByTransactionId(transactionId);

export const deletePayment = (repository: PaymentsRepository) => (paymentId: string) =>
  repository.deletePayment(paymentId);
