/*
 * Loads the transaction and the payment, works out the highest amount the payment may take, and
 * opens a form on them. The form's record, the values seen by the user and the reload function go
 * to useChangePayment, which saves and reports back whether the payment was overtaken.
 */
import {useTranslation} from 'react-i18next';
import {PaymentPage} from '@/modules/Contact/components/PaymentPage';
import {useRegisterPaymentForm} from '@/modules/Contact/components/RegisterPaymentForm/useRegisterPaymentForm';
import type {TransactionPayment} from '@/modules/Contact/types';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useFollowRecord} from '@/modules/core/forms/useFollowRecord';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {MissingTransaction} from '@/modules/Transactions/components/MissingTransaction';
import {useGetTransactionDetail} from '@/modules/Transactions/hooks/useGetTransactionDetail';
import {useChangePayment} from './useChangePayment';

/** Changes a recorded payment. */
export function EditPayment({route}: ScreenProps<'EditPayment'>) {
  const detail = useGetTransactionDetail(route.params);
  const {transaction, payment, totalPayments, isLoading, isError, isGone, refetch} = detail;

  if (!transaction || !payment || isLoading || isError) {
    return <MissingTransaction isGone={isGone} isError={isError} refetch={refetch} />;
  }
  // An older payment may be above what was owed, and stays so.
  const limit = Math.max(payment.value, roundMoney(transaction.value - totalPayments + payment.value));
  // The sum adds this payment back, as totalPayments counts it too. With a transaction of 100,
  // payments of 90 and this one at 30, the limit is max(30, 40) = 40. With payments of 130 and
  // this one at 50, the sum gives 20 and the limit stays 50.
  return <EditPaymentForm payment={payment} limit={limit} refetch={refetch} />;
}

interface EditPaymentFormProps {
  payment: TransactionPayment;
  limit: number;
  refetch: () => Promise<unknown>;
}

function EditPaymentForm({payment, limit, refetch}: EditPaymentFormProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'payments.paymentForm'});
  const {formatCurrency} = useFormatCurrency();
  const {value, date, description, paymentTypeId} = payment;
  // The form works with a Date and a text, so the date is converted and a missing description
  // becomes empty.
  const record = {value, date: new Date(date), description: description ?? '', paymentTypeId};
  const form = useRegisterPaymentForm(value);
  const seen = useFollowRecord({form, record});
  // hasFailed keeps the save button enabled after a failure even if the form isn't dirty, so the
  // same values can be sent again.
  const {changePayment, isChanging, hasFailed, isOvertaken} = useChangePayment({payment, seen, refetch});

  return (
    <PaymentPage
      form={form}
      defaultValues={record}
      limit={limit}
      submitLabel={t('save')}
      isDisabled={!(form.isDirty || hasFailed)}
      problem={isOvertaken ? t('overtaken', {amount: formatCurrency(limit)}) : undefined}
      isSaving={isChanging}
      onSubmit={changePayment}
      refetch={refetch}
    />
  );
}
