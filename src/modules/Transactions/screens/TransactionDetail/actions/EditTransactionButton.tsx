/*
 * Offers the edit button and opens the form that fits: one for payments, one for expenses and one
 * for sales. The button disappears for a debt that is paid off, while its payments keep theirs. A
 * missing permission is explained by a toast on the press.
 */
import {useNavigation} from '@react-navigation/native';
import {useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {useCheckAllowedActions} from '@/modules/core/tables/useCheckAllowedActions';
import {usePermissionsToast} from '@/modules/core/toast/usePermissionsToast';
import type {DetailedTransaction} from '@/modules/Transactions/types';
import {ActionButton} from './ActionButton';

interface EditTransactionButtonProps {
  transaction?: DetailedTransaction;
  disabled?: boolean;
  /** Edits the payment `paymentId` in place of the transaction. */
  isPayment?: boolean;
  paymentId?: string;
}

export function EditTransactionButton({transaction, disabled, isPayment, paymentId = ''}: EditTransactionButtonProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const navigation = useNavigation();
  const {gray_800} = useTheme().theme.colors.neutrals;
  const {isAllowedEditTransaction} = useCheckAllowedActions();
  const {showPermissionDeniedToast} = usePermissionsToast();
  // Before the transaction has loaded all of these are undefined, so the button is drawn but its
  // press opens nothing.
  const {id: transactionId, isSale, isExpense, isByDebt, isPaid} = transaction ?? {};

  // What was paid off changes only through its payments.
  if (isByDebt && isPaid && !isPayment) return null;

  const editTransaction = () => {
    if (!isAllowedEditTransaction) return showPermissionDeniedToast();
    if (!transactionId) return;
    // `isPayment` has to be asked first. `isExpense` and `isSale` describe the transaction
    // beneath, so a payment on an expense would otherwise open the form of the expense.
    if (isPayment) navigation.navigate('EditPayment', {transactionId, paymentId});
    else if (isExpense) navigation.navigate('TransactionEditNewExpense', {transactionId});
    else if (isSale) navigation.navigate('EditSale', {transactionId});
  };

  return (
    <ActionButton icon="edit" iconColor={gray_800} label={t('edit')} disabled={disabled} onPress={editTransaction} />
  );
}
