/*
 * Previews the reminder and sends it through one of two routes. SMS opens a message to the
 * contact's number with text alone; WhatsApp passes the card's view and the text to shareReminder.
 * Both the preview and the message come from one useReminderInfo call, so what is shown and what
 * is sent hold the same figures.
 */
import {Modal, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, View} from 'react-native';
import {ReminderType} from '@/modules/Contact/types';
import {shareReminder} from '@/modules/Contact/utils/shareReminder';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {EventNames} from '@/modules/core/tables/eventNames';
import {outsideApps} from '@/platform/outsideApps';
import {ContactInfo} from './ContactInfo';
import {DebtDetail} from './DebtDetail';
import {SendReminderButton} from './SendReminderButton';
import {useReminderInfo} from './useReminderInfo';

interface DebtReminderModalProps {
  isVisible: boolean;
  reminderType: ReminderType;
  onDismiss: () => void;
}

/** Shows what the client is going to get, and sends it. */
export function DebtReminderModal({isVisible, reminderType, onDismiss}: DebtReminderModalProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'debts'});
  const {style} = useThemedStyleAdapter(createStyles);
  // Points to the view around the card and is handed to shareReminder, so that view has to be
  // mounted when the button is pressed.
  const card = useRef<View>(null);
  // The name and number go to ContactInfo and the message; the rest has the shape of the card's
  // props and is spread into it.
  const {contactName, contactNumber, ...info} = useReminderInfo();
  const {storeName, remainingDebt} = info;
  // The placeholder called debtAmount gets the remaining debt, not the full one: with 500 owed and
  // 380 paid, the text speaks of 120.
  const message = t('reminderMessage', {contactName, storeName, debtAmount: remainingDebt});

  const send = async () => {
    // Spaces are taken out because getContactNumber puts one between prefix and number: "+57 300
    // 123" becomes "+57300123". This branch waits for the composer, so a rejection there skips the
    // event below.
    if (reminderType === ReminderType.SMS) {
      await outsideApps.composeSms({phone: contactNumber.replaceAll(' ', ''), message});
    } else {
      void shareReminder({card, subject: t('reminderTitle', {storeName}), message, storeName}).catch(() => {});
    }
    // On the sharing route this runs without waiting for the share to end, so it counts a reminder
    // that was started.
    createAnalyticsEvent({eventName: EventNames.appDebtReminder});
  };

  // collapsable={false} keeps Android from flattening the wrapper out of the native tree, which
  // would leave the ref without a view. For SMS the wrapper stays but is empty, as no picture goes
  // along.
  return (
    <Modal
      isVisible={isVisible}
      accessibilityLabel={t('sendReminder')}
      onBackdropPress={onDismiss}
      onBackButtonPress={onDismiss}
      onDismiss={onDismiss}
    >
      <View style={style.box}>
        <ScrollView style={style.preview}>
          <View ref={card} collapsable={false} style={style.card}>
            {reminderType === ReminderType.WHATSAPP && <DebtDetail {...info} />}
          </View>
          <Typography variant="s" textStyle={style.message}>
            {message}
          </Typography>
        </ScrollView>
        <ContactInfo contactName={contactName} contactNumber={contactNumber} />
        <SendReminderButton reminderType={reminderType} onPress={() => void send().catch(() => {})} />
      </View>
    </Modal>
  );
}

/**
 * The border belongs to the scroll area, outside the view that the ref points to. The card has its
 * own white background and does not depend on the box behind it.
 */
const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    box: {
      flexShrink: 1,
      gap: spacing.m,
      padding: spacing.m,
      borderRadius: corners.xl,
      backgroundColor: colors.neutrals.white,
    },
    preview: {borderWidth: 1, borderRadius: corners.m, borderColor: colors.neutrals.gray_500},
    card: {borderRadius: corners.m, backgroundColor: colors.neutrals.white},
    message: {padding: spacing.m, color: colors.neutrals.gray_800},
  });
