import {PrimaryButton, useTheme} from 'native-ui-kit';
import {useRef} from 'react';
import type {View} from 'react-native';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {useOpenDebts} from '@/modules/Contact/hooks/useOpenDebts';
import {shareReminder} from '@/modules/Contact/utils/shareReminder';
import {EventBuilder} from '@/modules/core/analytics/EventBuilder';
import {BottomActions} from '@/modules/core/design/BottomActions';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useFormatStoreDay} from '@/modules/core/format/useFormatStoreDay';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useSession} from '@/modules/core/session/SessionContext';
import {CONTACT_TYPES} from '@/modules/core/tables/enumerations';
import {EventNames} from '@/modules/core/tables/eventNames';
import {appAnalytics} from '@/platform/appAnalytics';
import {SummaryReminder} from './SummaryReminder';

/** Shows a client's reminder, and shares what is owed as a picture with a message. */
export function ReminderBottomSheet({navigation, route}: ScreenProps<'ReminderBottomSheet'>) {
  const {contactName, contactPhone, totalTransactions, totalPayments, paymentsNumber} = route.params;
  const {t} = useContactTexts(CONTACT_TYPES.Client);
  const {formatCurrency} = useFormatCurrency();
  const formatStoreDay = useFormatStoreDay();
  const {store} = useSession();
  const {spacing} = useTheme().theme;
  const card = useRef<View>(null);
  const pending = roundMoney(totalTransactions - totalPayments);
  const messageValues = {contactName, amount: formatCurrency(pending), storeName: store.name};
  const {sums, owingSince} = useOpenDebts(route.params.contactId ?? '');
  const date = formatStoreDay(owingSince ?? route.params.lastTransactionDate);

  const describeDebts = () => {
    if (paymentsNumber <= 0) return undefined;
    if (paymentsNumber === 1) return t('contactDetail.summaryReminder.pendingPaymentsSingular', {date});
    return t('contactDetail.summaryReminder.pendingPaymentsPlural', {paymentsNumber, date});
  };

  async function share() {
    const subject = t('contactDetail.summaryReminder.messageTitle', {storeName: store.name});
    const message = t('contactDetail.summaryReminder.message', messageValues).replace(/<\/?bold>/g, '*');
    const {success} = await shareReminder({card, subject, message, storeName: store.name});
    if (!success) return;

    appAnalytics.logEvent('share_reminder_whatsapp');
    new EventBuilder()
      .name(EventNames.BkDebtReminderSent)
      .params({sending_method: 'whatsapp'})
      .operator('AmplitudeEvents')
      .operator('BrazeEvents')
      .addOperator()
      .build();
  }

  return (
    <ModalBottomSheet
      onClose={navigation.goBack}
      modalScrollContentStyle={{gap: spacing.m}}
      footer={
        <BottomActions>
          <PrimaryButton
            text={t('contactDetail.summaryReminder.sendReminder')}
            onPress={() => void share().catch(() => {})}
          />
        </BottomActions>
      }
    >
      <SummaryReminder
        viewShotRef={card}
        contactName={contactName}
        contactPhone={contactPhone}
        sums={sums}
        alertMessage={describeDebts()}
        messageValues={messageValues}
      />
    </ModalBottomSheet>
  );
}
