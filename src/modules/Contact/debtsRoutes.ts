/*
 * Lists the debt and payment screens as route records, with components from `placeholderScreen`
 * and a simple header for each. Most titles are fixed texts; that of `DebtDetail` comes from the
 * debt in its parameters.
 */
import {t} from 'i18next';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {RouteRecord} from '@/modules/core/navigation/RouteRecord';
import type {ContactDebtsGroup} from './types';

/**
 * Only `Debts` can be opened without parameters.
 */
export type DebtsParamList = {
  Debts: {activeTab?: 'DEBTS_RECEIVABLE' | 'DEBTS_PAYABLE'; topbarSearch?: string} | undefined;
  DebtDetail: {debt: ContactDebtsGroup};
  CreateGlobalPayment: {contactId: string};
  EditPayment: {transactionId: string; paymentId: string};
  /** `amount` is what the form starts with. */
  CreatePayment: {transactionId: string; amount?: string};
};

/** The Debts tab. */
export const Debts = placeholderScreen('Debts');

/**
 * The options are functions, so `t` runs when a header is needed and not while the module loads.
 */
export const debtsRoutes: RouteRecord<keyof DebtsParamList>[] = [
  {name: 'Debts', component: Debts, options: () => titled(t('debts.title'))},
  {
    name: 'DebtDetail',
    component: placeholderScreen('DebtDetail'),
    // Typed as if parameters could be missing, so the title is read with care: first the group's
    // name, then the contact's, then an empty text.
    options: ({route}: {route: {params?: Partial<DebtsParamList['DebtDetail']>}}) => {
      const debt = route.params?.debt;
      return titled(debt?.contactName ?? debt?.contact?.name ?? '');
    },
  },
  {
    name: 'CreateGlobalPayment',
    component: placeholderScreen('CreateGlobalPayment'),
    options: () => titled(t('debts.registerPayment')),
  },
  {
    name: 'EditPayment',
    component: placeholderScreen('EditPayment'),
    options: () => titled(t('payments.editTitle')),
  },
  {
    name: 'CreatePayment',
    component: placeholderScreen('CreatePayment'),
    options: () => titled(t('debts.registerPayment')),
  },
];

/**
 * Takes a finished text, not a key, because a contact's name needs no translation.
 */
function titled(title: string) {
  return {globalHeaderProps: {isSimpleHeader: true, title}};
}
