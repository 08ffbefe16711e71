/*
 * Gives callers each repository operation as a function that first takes the repository and then
 * the arguments of the call, as in getContacts(repository)(params). Nothing is added on the way:
 * results and errors pass through unchanged.
 */
import type {ContactsRepository} from './apiContactsRepository';
import type {DebtsRepository} from './apiDebtsRepository';
import type {PaymentsRepository} from './apiPaymentsRepository';

/**
 * The method is handed out without its object, so a repository method must not use `this`.
 */
export const getContacts = (repository: ContactsRepository) => repository.getContacts;
export const addContact = (repository: ContactsRepository) => repository.addContact;
export const editContact = (repository: ContactsRepository) => repository.editContact;
export const deleteContact = (repository: ContactsRepository) => repository.deleteContact;

/**
 * Callers start this one at page 0, but getTransactionsByContact at page 1.
 */
export const getContactsDebts = (repository: DebtsRepository) => repository.getContactsDebts;
export const getBalanceDebts = (repository: DebtsRepository) => repository.getBalanceDebts;
export const getBalanceDebtsByContact = (repository: DebtsRepository) => repository.getBalanceDebtsByContact;
export const getTransactionsByContact = (repository: DebtsRepository) => repository.getTransactionsByContact;

export const createPayments = (repository: PaymentsRepository) => repository.createPayments;
export const restorePayments = (repository: PaymentsRepository) => repository.restorePayments;
export const updatePayments = (repository: PaymentsRepository) => repository.updatePayments;
/**
 * Despite the singular name it resolves to a list, with all payments the back end returns for the
 * transaction.
 */
export const getPaymentByTransactionId = (repository: PaymentsRepository) => repository.getPaymentsByTransactionId;
export const deletePayment = (repository: PaymentsRepository) => repository.deletePayment;
