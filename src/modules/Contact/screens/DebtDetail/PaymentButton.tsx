/*
 * Opens the form for a payment on the contact's debts, after checking that the user may record
 * one. The contact comes from the route, through useDebtContact.
 */
import {useNavigation} from '@react-navigation/native';
import {PrimaryButton} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {useCheckAllowedActions} from '@/modules/core/tables/useCheckAllowedActions';
import {usePermissionsToast} from '@/modules/core/toast/usePermissionsToast';
import {useDebtContact} from './useDebtContact';

export function PaymentButton() {
  const {t} = useTranslation('translation', {keyPrefix: 'debts'});
  const navigation = useNavigation();
  const {contactId} = useDebtContact();
  const {isAllowedCreateDebt} = useCheckAllowedActions();
  const {showPermissionDeniedToast} = usePermissionsToast();

  // The button stays pressable without the permission, so that the user is told why nothing opens.
  // An empty contact id does nothing, as the form needs one.
  const openForm = () => {
    if (!isAllowedCreateDebt) return showPermissionDeniedToast();
    if (contactId) navigation.navigate('CreateGlobalPayment', {contactId});
  };

  return <PrimaryButton text={t('paymentButton')} onPress={openForm} />;
}
