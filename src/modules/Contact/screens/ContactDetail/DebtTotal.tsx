import {Typography} from 'native-ui-kit';
import {View} from 'react-native';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';

/** What is still to be paid between the store and a contact. */
export function DebtTotal({contactTypeId, total}: {contactTypeId: number; total: number}) {
  const {t} = useContactTexts(contactTypeId);
  const {formatCurrency} = useFormatCurrency();

  return (
    <View>
      <Typography fontWeight="800">{t('contactDetail.total')}</Typography>
      <Typography variant="xl" fontWeight="800">
        {formatCurrency(total)}
      </Typography>
    </View>
  );
}
