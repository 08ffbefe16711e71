import {useNavigation} from '@react-navigation/native';
import {PrimaryButton, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {View} from 'react-native';
import type {ContactDebtsBalance, ContactTransaction, StoreContact} from '@/modules/Contact/types';
import {EventBuilder} from '@/modules/core/analytics/EventBuilder';
import {CONTACT_TYPES} from '@/modules/core/tables/enumerations';
import {EventNames} from '@/modules/core/tables/eventNames';
import {useCheckAllowedActions} from '@/modules/core/tables/useCheckAllowedActions';
import {usePermissionsToast} from '@/modules/core/toast/usePermissionsToast';

interface ControlButtonsProps {
  contact: StoreContact;
  contactTypeId: number;
  balance: ContactDebtsBalance;
  pending: number;
  /** The debts that are loaded, the newest first. */
  transactions: ContactTransaction[];
}

/** What can be done about the debts of a contact. */
export function ControlButtons({contact, contactTypeId, balance, pending, transactions}: ControlButtonsProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'contacts'});
  const {navigate} = useNavigation();
  const {spacing} = useTheme().theme;
  const {isAllowedCreateDebt} = useCheckAllowedActions();
  const {showPermissionDeniedToast} = usePermissionsToast();

  const registerPayment = () => {
    if (!isAllowedCreateDebt) return showPermissionDeniedToast();
    new EventBuilder()
      .name(EventNames.BkDebtPaymentSelect)
      .params({
        transaction_type_name: 'debt',
        payment_type_name: 'cash',
        clients_to_collect: contact.id,
        amount_to_collect: pending,
      })
      .operator('AmplitudeEvents')
      .operator('BrazeEvents')
      .addOperator()
      .build();
    navigate('CreateGlobalPayment', {contactId: contact.id});
  };

  const sendReminder = () =>
    navigate('ReminderBottomSheet', {
      contactId: contact.id,
      contactName: contact.name,
      contactPhone: contact.phone ?? '',
      totalTransactions: balance.debts,
      totalPayments: balance.payments,
      paymentsNumber: balance.debtsCount,
      lastTransactionDate: Number(transactions.at(-1)?.date ?? Date.now()),
    });

  return (
    <View style={{gap: spacing.s}}>
      <PrimaryButton icon="CashIcon" text={t('registerPayment')} onPress={registerPayment} />
      {contactTypeId === CONTACT_TYPES.Client && (
        <PrimaryButton colorScheme="SECONDARY" text={t('sendPaymentReminder')} onPress={sendReminder} />
      )}
    </View>
  );
}
