import {useTranslation} from 'react-i18next';
import {DebtPaymentForm} from '@/modules/Contact/components/DebtPaymentForm';
import {roundMoney} from '@/modules/core/format/roundMoney';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {MissingTransaction} from '@/modules/Transactions/components/MissingTransaction';
import {useGetTransactionDetail} from '@/modules/Transactions/hooks/useGetTransactionDetail';
import {nameByTime} from '@/modules/Transactions/utils/nameByTime';

/** A payment on one sale or expense that was recorded on credit. */
export function CreatePayment({route}: ScreenProps<'CreatePayment'>) {
  const {transactionId, amount} = route.params;
  const {t} = useTranslation();
  const detail = useGetTransactionDetail({transactionId});
  const {transaction, totalPayments, isLoading, isError, isGone, refetch} = detail;

  if (!transaction || isLoading || isError) {
    return <MissingTransaction isGone={isGone} isError={isError} refetch={refetch} />;
  }
  const {id, value, transactionTypeId, contactId} = transaction;

  return (
    <DebtPaymentForm
      amount={amount}
      debts={[{id, transactionTypeId, debt: roundMoney(value - totalPayments)}]}
      contactId={contactId}
      refetch={refetch}
      nameNow={() => nameByTime(t('payments.paymentForm.defaultName'))}
      failureToast={{title: t('commons.toast.error'), description: t('commons.tryAgain')}}
    />
  );
}
