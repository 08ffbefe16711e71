/*
 * Offers the delete button and leads to the `DeleteTransaction` screen; nothing is deleted here. A
 * missing permission doesn't disable the button but answers the press with a toast, so the user
 * learns the reason.
 */
import {useNavigation} from '@react-navigation/native';
import {useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {useCheckAllowedActions} from '@/modules/core/tables/useCheckAllowedActions';
import {usePermissionsToast} from '@/modules/core/toast/usePermissionsToast';
import {ActionButton} from './ActionButton';

interface DeleteTransactionButtonProps {
  /** With `isPayment`, that of the payment. */
  transactionId?: string;
  disabled?: boolean;
  isPayment?: boolean;
}

export function DeleteTransactionButton({transactionId, disabled, isPayment}: DeleteTransactionButtonProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const navigation = useNavigation();
  const {danger_100, danger_500} = useTheme().theme.colors.semantic.danger;
  const {isAllowedEditTransaction} = useCheckAllowedActions();
  const {showPermissionDeniedToast} = usePermissionsToast();

  // Without an id the press ends silently, before the permission is looked at. `isPayment` travels
  // along because the id alone doesn't tell a payment from a transaction.
  const askFirst = () => {
    if (!transactionId) return;
    if (!isAllowedEditTransaction) return showPermissionDeniedToast();
    navigation.navigate('DeleteTransaction', {transactionId, isPayment});
  };

  // The red label is for the enabled state only. When disabled, `false` is passed and adds no
  // colour.
  return (
    <ActionButton
      icon="trash"
      iconColor={danger_500}
      bgColor={danger_100}
      borderColor={danger_500}
      label={t('delete')}
      textStyle={!disabled && {color: danger_500}}
      disabled={disabled}
      onPress={askFirst}
    />
  );
}
