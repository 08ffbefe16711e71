import {Typography} from 'native-ui-kit';
import {Trans} from 'react-i18next';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {CONTACT_TYPES} from '@/modules/core/tables/enumerations';

export interface MessageReminderProps {
  values: {contactName: string; amount: string; storeName: string};
}

/** The message as the client will read it. */
export function MessageReminder({values}: MessageReminderProps) {
  const {t} = useContactTexts(CONTACT_TYPES.Client);

  return (
    <Typography variant="s">
      <Trans
        t={t}
        i18nKey="contactDetail.summaryReminder.message"
        values={values}
        components={{bold: <Typography variant="s" fontWeight="800" />}}
      />
    </Typography>
  );
}
