/*
 * Shows a small secondary button that navigates to the 'reportsBottomSheet' route, with its label
 * taken from the 'debts' texts.
 */
import {useNavigation} from '@react-navigation/native';
import {PrimaryButton} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';

export function ReportsButton() {
  const {t} = useTranslation('translation', {keyPrefix: 'debts'});
  const navigation = useNavigation();

  return (
    <PrimaryButton
      colorScheme="SECONDARY"
      size="SMALL"
      icon="ReceiptIcon"
      text={t('reportsButton')}
      onPress={() => navigation.navigate('reportsBottomSheet')}
    />
  );
}
