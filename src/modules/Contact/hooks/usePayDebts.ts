/*
 * Takes the form's values, splits the amount over the debts and sends the resulting payments
 * through useCreatePayments inside a write of its own. While the outcome is unknown, the split and
 * the limit rest on a snapshot of the debts, not on the ones passed in. Success leads back; a
 * refusal fetches the debts again and drops the snapshot.
 */
import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import type {RegisterPaymentValues} from '@/modules/Contact/components/RegisterPaymentForm/getValidationSchema';
import {addUpDebts, calculatePayments, type PendingDebt} from '@/modules/Contact/utils/calculatePayments';
import {debtPaymentCompletedEvent} from '@/modules/Contact/utils/debtPaymentCompletedEvent';
import {isMoreThanPending} from '@/modules/Contact/utils/isMoreThanPending';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {isRefused} from '@/modules/core/http/readStatus';
import {useSession} from '@/modules/core/session/SessionContext';
import {useWrite} from '@/modules/core/writes/useWrite';
import {useShowMovement} from '@/modules/Movements/hooks/useShowMovement';
import {useCreatePayments} from './useCreatePayments';

export interface PayDebtsOptions {
  debts: PendingDebt[];
  contactId?: string | null;
  refetch: () => Promise<unknown>;
  /** What a payment is called that was given no name. */
  nameNow: () => string;
  failureToast: {title: string; description: string};
  isGlobalPayment?: boolean;
}

/** Registers a payment on one or several debts, then goes back. */
export function usePayDebts({
  debts,
  contactId,
  refetch,
  nameNow,
  failureToast,
  isGlobalPayment = false,
}: PayDebtsOptions) {
  const {t} = useTranslation('translation', {keyPrefix: 'payments.paymentForm'});
  const navigation = useNavigation();
  const {user} = useSession();
  const {formatCurrency} = useFormatCurrency();
  const {createPayments} = useCreatePayments();
  const showMovement = useShowMovement();
  // Until it is clear what became of a payment, the fresh amounts may count it in already.
  const [debtsBefore, setDebtsBefore] = useState<PendingDebt[]>();
  const [isOvertaken, setIsOvertaken] = useState(false);
  const payable = debtsBefore ?? debts;
  const limit = addUpDebts(payable);

  const {write, isWriting} = useWrite({
    // The defaults are worked out when the write runs, so a payment without date or name gets
    // those of that moment.
    run({value, date = new Date(), description = nameNow(), paymentTypeId}: RegisterPaymentValues, steps) {
      const payments = calculatePayments(value, payable).map((payment) => ({
        value: payment.value,
        transactionId: payment.id,
        userId: user.id,
        date: date.getTime(),
        description,
        paymentTypeId,
      }));
      return steps.run(createPayments, payments);
    },
    refreshes: 'changePayments',
    successToast: t('createPaymentSuccess'),
    // A payment above what is pending gets no toast text, since `problem` tells of it beside the
    // form.
    failureToast: (error) => (isMoreThanPending(error) ? undefined : failureToast),
    onSuccess(_answer, {date, paymentTypeId}) {
      showMovement({date, paymentTypeId: Number(paymentTypeId), contactId, userId: user.id});
      debtPaymentCompletedEvent({transaction: payable[0], isGlobalPayment});
      navigation.goBack();
    },
    // A failure that is no refusal leaves the snapshot in place, so another try is split over the
    // same amounts. After a refusal the refetch is awaited first; dropping the snapshot earlier
    // would bring back the limit of the outdated debts.
    async onFailure(error) {
      if (!isRefused(error)) return;
      await refetch();
      setDebtsBefore(undefined);
      setIsOvertaken(isMoreThanPending(error));
    },
  });

  // With 30 still pending the text names 30 as the most that can be paid; with 0 it says that
  // nothing is pending.
  const describeProblem = () => {
    if (!isOvertaken) return undefined;
    return limit > 0 ? t('overtaken', {amount: formatCurrency(limit)}) : t('nothingPending');
  };

  return {
    limit,
    problem: describeProblem(),
    isPaying: isWriting,
    payDebts(payment: RegisterPaymentValues) {
      // On another try payable is already the snapshot, so this keeps the first amounts instead of
      // taking newer ones.
      setDebtsBefore(payable);
      setIsOvertaken(false);
      return write(payment);
    },
  };
}
