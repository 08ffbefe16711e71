import {useTranslation} from 'react-i18next';
import {PaymentPage} from '@/modules/Contact/components/PaymentPage';
import {useRegisterPaymentForm} from '@/modules/Contact/components/RegisterPaymentForm/useRegisterPaymentForm';
import {usePayDebts} from '@/modules/Contact/hooks/usePayDebts';
import type {PendingDebt} from '@/modules/Contact/utils/calculatePayments';
import {FetchStatusLayout} from '@/modules/core/design/FetchStatusLayout';
import {formatDate} from '@/modules/core/format/formatDate';
import {roundMoney} from '@/modules/core/format/roundMoney';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useGetTransactionDetail} from '@/modules/Transactions/hooks/useGetTransactionDetail';

/** A payment on one sale or expense that was recorded on credit. */
export function CreatePayment({route}: ScreenProps<'CreatePayment'>) {
  const {transactionId, amount} = route.params;
  const {transaction, totalPayments, isLoading, isError, refetch} = useGetTransactionDetail({transactionId});

  if (!transaction || isLoading || isError) {
    return <FetchStatusLayout isLoading={!isError} isError={isError} refetch={refetch} />;
  }
  const {id, value, transactionTypeId} = transaction;
  const debt = {id, transactionTypeId, debt: roundMoney(value - totalPayments)};
  return <PaymentForm debt={debt} amount={amount} refetch={refetch} />;
}

interface PaymentFormProps {
  debt: PendingDebt;
  amount?: string;
  refetch: () => Promise<unknown>;
}

function PaymentForm({debt, amount, refetch}: PaymentFormProps) {
  const {t} = useTranslation();
  const form = useRegisterPaymentForm(amount);
  const {limit, problem, isPaying, payDebts} = usePayDebts({
    debts: [debt],
    refetch,
    nameNow: () =>
      `${t('payments.paymentForm.defaultName')} ${formatDate({date: new Date(), formatStr: 'dMyyHmms'})}`,
    failureToast: {title: t('commons.toast.error'), description: t('commons.tryAgain')},
  });

  return (
    <PaymentPage
      form={form}
      limit={limit}
      submitLabel={t('debts.registerPayment')}
      problem={problem}
      isSaving={isPaying}
      onSubmit={payDebts}
      refetch={refetch}
    />
  );
}
