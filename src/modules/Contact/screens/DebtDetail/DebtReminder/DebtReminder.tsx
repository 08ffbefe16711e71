/*
 * Offers a WhatsApp and an SMS button that open the same modal with a different reminderType. The
 * modal stays mounted and is driven by two pieces of state, the type and the visibility. The
 * contact is not passed on, because the modal reads it again from useReminderInfo.
 */
import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {ReminderType} from '@/modules/Contact/types';
import {RoundedButton} from '@/modules/core/design/icons/RoundedButton';
import {DebtReminderModal} from './DebtReminderModal';
import {useReminderInfo} from './useReminderInfo';

/** The two ways to remind a client of what is owed. */
export function DebtReminder() {
  const {t} = useTranslation('translation', {keyPrefix: 'debts'});
  const {style} = useThemedStyleAdapter(createStyles);
  // An empty string means that the contact has no phone. The SMS button then disappears, while
  // WhatsApp stays, since sharing does not use the number.
  const {contactNumber} = useReminderInfo();
  // The starting value is never seen, because open sets the type before the modal shows. Closing
  // leaves it alone, so the content does not change while the modal goes away.
  const [reminderType, setReminderType] = useState<ReminderType>(ReminderType.SMS);
  const [isVisible, setIsVisible] = useState(false);

  // Both updates are made in one press handler, so React renders them together and the modal
  // appears with the right type.
  const open = (type: ReminderType) => {
    setReminderType(type);
    setIsVisible(true);
  };

  return (
    <View style={style.row}>
      <Typography role="heading" fontWeight="800" textStyle={style.title}>
        {t('sendReminder')}
      </Typography>
      <RoundedButton
        icon="whatsapp"
        iconColor={style.icon.color}
        label="Whatsapp"
        onPress={() => open(ReminderType.WHATSAPP)}
      />
      {contactNumber !== '' && <RoundedButton icon="sms" label="SMS" onPress={() => open(ReminderType.SMS)} />}
      <DebtReminderModal isVisible={isVisible} reminderType={reminderType} onDismiss={() => setIsVisible(false)} />
    </View>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', gap: spacing.m},
    title: {flex: 1},
    icon: {color: colors.neutrals.gray_800},
  });
