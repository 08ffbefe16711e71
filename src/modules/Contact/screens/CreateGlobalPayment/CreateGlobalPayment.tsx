import {useTranslation} from 'react-i18next';
import {PaymentPage} from '@/modules/Contact/components/PaymentPage';
import {useRegisterPaymentForm} from '@/modules/Contact/components/RegisterPaymentForm/useRegisterPaymentForm';
import {usePayDebts} from '@/modules/Contact/hooks/usePayDebts';
import {usePendingDebts} from '@/modules/Contact/hooks/usePendingDebts';
import type {PendingDebt} from '@/modules/Contact/utils/calculatePayments';
import {FetchStatusLayout} from '@/modules/core/design/FetchStatusLayout';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';

/** A payment on all that a contact owes, or is owed. */
export function CreateGlobalPayment({route}: ScreenProps<'CreateGlobalPayment'>) {
  const {debts, isLoading, isError, refetch} = usePendingDebts(route.params.contactId);

  if (!debts || isError) return <FetchStatusLayout isLoading={isLoading} isError={isError} refetch={refetch} />;
  return <GlobalPaymentForm debts={debts} refetch={refetch} />;
}

function GlobalPaymentForm({debts, refetch}: {debts: PendingDebt[]; refetch: () => Promise<unknown>}) {
  const {t} = useTranslation();
  const form = useRegisterPaymentForm();
  const {limit, problem, isPaying, payDebts} = usePayDebts({
    debts,
    refetch,
    nameNow: () => `${t('payments.paymentForm.defaultName')} ${Math.floor(Date.now() / 1000)}`,
    failureToast: {title: t('commons.genericError.title'), description: t('commons.genericError.subtitle')},
    isGlobalPayment: true,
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
