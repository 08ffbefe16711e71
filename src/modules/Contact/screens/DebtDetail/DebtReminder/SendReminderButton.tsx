/*
 * Draws the button that confirms a reminder, where the type changes only the icon. The sending
 * itself is left to onPress, which the modal supplies.
 */
import {PrimaryButton} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {ReminderType} from '@/modules/Contact/types';

interface SendReminderButtonProps {
  reminderType: ReminderType;
  onPress: () => void;
}

export function SendReminderButton({reminderType, onPress}: SendReminderButtonProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'debts'});

  return (
    <PrimaryButton
      icon={reminderType === ReminderType.WHATSAPP ? 'WhatsappIcon' : 'SmsIcon'}
      text={t('sendReminderButton')}
      onPress={onPress}
    />
  );
}
