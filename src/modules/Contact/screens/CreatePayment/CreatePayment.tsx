import {useTranslation} from 'react-i18next';
import {DebtPaymentForm} from '@/modules/Contact/components/DebtPaymentForm';
import {LoadStatus} from '@/modules/core/design/states/LoadStatus';
import {roundMoney} from '@/modules/core/format/roundMoney';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useGetTransactionDetail} from '@/modules/Transactions/hooks/useGetTransactionDetail';
import {nameByTime} from '@/modules/Transactions/utils/nameByTime';

/** A payment on one sale or expense that was recorded on credit. */
export function CreatePayment({route}: ScreenProps<'CreatePayment'>) {
  const {transactionId, amount} = route.params;
  const {t} = useTranslation();
  const {transaction, totalPayments, isLoading, isError, refetch} = useGetTransactionDetail({transactionId});

  if (!transaction || isLoading || isError) return <LoadStatus isError={isError} refetch={refetch} />;
  const {id, value, transactionTypeId} = transaction;

  return (
    <DebtPaymentForm
      amount={amount}
      debts={[{id, transactionTypeId, debt: roundMoney(value - totalPayments)}]}
      refetch={refetch}
      nameNow={() => nameByTime(t('payments.paymentForm.defaultName'))}
      failureToast={{title: t('commons.toast.error'), description: t('commons.tryAgain')}}
    />
  );
}
