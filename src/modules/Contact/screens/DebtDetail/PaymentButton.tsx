import {useNavigation} from '@react-navigation/native';
import {PrimaryButton} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {useDebtContact} from './useDebtContact';

export function PaymentButton() {
  const {t} = useTranslation('translation', {keyPrefix: 'debts'});
  const navigation = useNavigation();
  const {contactId} = useDebtContact();

  return (
    <PrimaryButton
      text={t('paymentButton')}
      onPress={() => contactId && navigation.navigate('CreateGlobalPayment', {contactId})}
    />
  );
}
