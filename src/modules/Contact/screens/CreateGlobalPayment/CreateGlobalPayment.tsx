import {useTranslation} from 'react-i18next';
import {DebtPaymentForm} from '@/modules/Contact/components/DebtPaymentForm';
import {usePendingDebts} from '@/modules/Contact/hooks/usePendingDebts';
import {LoadStatus} from '@/modules/core/design/states/LoadStatus';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';

/** A payment on all that a contact owes, or is owed. */
export function CreateGlobalPayment({route}: ScreenProps<'CreateGlobalPayment'>) {
  const {t} = useTranslation();
  const {contactId} = route.params;
  const {debts, isError, refetch} = usePendingDebts(contactId);

  if (!debts || isError) return <LoadStatus isError={isError} refetch={refetch} />;

  return (
    <DebtPaymentForm
      isGlobalPayment
      debts={debts}
      contactId={contactId}
      refetch={refetch}
      nameNow={() => `${t('payments.paymentForm.defaultName')} ${Math.floor(Date.now() / 1000)}`}
      failureToast={{title: t('commons.genericError.title'), description: t('commons.genericError.subtitle')}}
    />
  );
}
