import {t} from 'i18next';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {RouteRecord} from '@/modules/core/navigation/RouteRecord';

export type DebtsParamList = {
  Debts: undefined;
  DebtDetail: undefined;
  CreateGlobalPayment: {contactId: number};
  EditPayment: {transactionId: string; paymentId: string};
  CreatePayment: {transactionId: string; amount: number};
};

/** The Debts tab. */
export const Debts = placeholderScreen('Debts');

export const debtsRoutes: RouteRecord<keyof DebtsParamList>[] = [
  {name: 'Debts', component: Debts, options: () => titled(t('debts.title'))},
  {
    name: 'DebtDetail',
    component: placeholderScreen('DebtDetail'),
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

function titled(title: string) {
  return {globalHeaderProps: {isSimpleHeader: true, title}};
}
