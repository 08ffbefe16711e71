/*
 * Opens the form for a new payment on a debt, with an amount already filled in. The permission is
 * checked on the press, so a user without it sees a toast.
 */
import {useNavigation} from '@react-navigation/native';
import {PrimaryButton} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {useCheckAllowedActions} from '@/modules/core/tables/useCheckAllowedActions';
import {usePermissionsToast} from '@/modules/core/toast/usePermissionsToast';

interface PaymentButtonProps {
  transactionId?: string;
  /** What the form starts with. */
  amount?: number;
}

export function PaymentButton({transactionId, amount}: PaymentButtonProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const navigation = useNavigation();
  const {isAllowedCreateDebt} = useCheckAllowedActions();
  const {showPermissionDeniedToast} = usePermissionsToast();

  const openForm = () => {
    if (!isAllowedCreateDebt) return showPermissionDeniedToast();
    // The amount travels as text: 0.3 becomes "0.3", and an absent amount stays undefined. Without
    // an id nothing opens.
    if (transactionId) navigation.navigate('CreatePayment', {transactionId, amount: amount?.toString()});
  };

  return <PrimaryButton text={t('createPayment')} onPress={openForm} />;
}
