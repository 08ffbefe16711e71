import type {NavigationState} from '@react-navigation/native';
import {PrimaryButton, Typography, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import type {TransactionPayment} from '@/modules/Contact/types';
import {BottomActions} from '@/modules/core/design/BottomActions';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import type {ScreenProps, Screens} from '@/modules/core/navigation/ScreenProps';
import {FormProblem} from '@/modules/Transactions/components/FormProblem';
import {useDeleteTransaction} from './useDeleteTransaction';
import {useDeleteTransactionPayment} from './useDeleteTransactionPayment';

/** Asks before a sale, an expense or a payment is deleted, and then leaves its detail too. */
export function DeleteTransaction({route, navigation}: ScreenProps<'DeleteTransaction'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {spacing} = useTheme().theme;
  const {transactionId, isPayment} = route.params;
  const {formatCurrency} = useFormatCurrency();
  const {deleteTransaction, newPayments, isLoading: isDeletingTransaction} = useDeleteTransaction(transactionId);
  const {deleteTransactionPayment, isLoading: isDeletingPayment} = useDeleteTransactionPayment();
  const isDeleting = isDeletingTransaction || isDeletingPayment;

  const describeChange = (payments: TransactionPayment[]) => {
    if (payments.length === 0) return t('paidLess');
    const names = payments.map(({description, value}) => `${description || t('payment')} (${formatCurrency(value)})`);
    return t('paidMeanwhile', {payments: names.join(', ')});
  };

  const close = () => {
    if (!isDeleting) navigation.goBack();
  };
  const confirm = () => {
    const leave = {onDeleteSucceeded: () => navigation.pop(1 + countPages(navigation.getState(), route.params))};
    if (isPayment) void deleteTransactionPayment(transactionId, leave);
    else void deleteTransaction(leave);
  };

  return (
    <ModalBottomSheet
      title={t('confirmDeleteTitle')}
      onClose={close}
      footer={
        <BottomActions>
          <PrimaryButton
            colorScheme="DANGER"
            state={isDeleting ? 'LOADING' : 'DEFAULT'}
            text={t('confirmDelete')}
            onPress={confirm}
          />
          <PrimaryButton
            colorScheme="SECONDARY"
            text={t('cancel')}
            containerStyle={{marginTop: spacing.xs}}
            onPress={close}
          />
        </BottomActions>
      }
    >
      <Typography variant="s">{t('confirmDeleteHint')}</Typography>
      <FormProblem text={newPayments && describeChange(newPayments)} />
    </ModalBottomSheet>
  );
}

/** How many pages below the sheet show what is deleted: a sale may have been opened from one of its payments. */
function countPages({routes}: NavigationState<Screens>, {transactionId, isPayment}: Screens['DeleteTransaction']) {
  const pages = routes.slice(0, -1);
  const lastOther = pages.findLastIndex(({name, params}) => {
    if (name !== 'TransactionDetail') return true;
    const shown = params as Screens['TransactionDetail'];
    return (isPayment ? shown.paymentId : shown.transactionId) !== transactionId;
  });
  return pages.length - 1 - lastOther;
}
