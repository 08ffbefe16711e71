/*
 * Connects the state of the payment form with the hook that pays the debts, and hands both to the
 * page that shows them. `amount` only fills the form; the other props go to `usePayDebts`, whose
 * limit, problem and saving flag come back to steer the page.
 */
import {useTranslation} from 'react-i18next';
import {usePayDebts, type PayDebtsOptions} from '@/modules/Contact/hooks/usePayDebts';
import {PaymentPage} from './PaymentPage';
import {useRegisterPaymentForm} from './RegisterPaymentForm/useRegisterPaymentForm';

interface DebtPaymentFormProps extends PayDebtsOptions {
  /** What the form starts with. */
  amount?: string;
}

/** Registers a new payment on one or several debts. */
export function DebtPaymentForm({amount, ...options}: DebtPaymentFormProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'debts'});
  const form = useRegisterPaymentForm(amount);
  const {limit, problem, isPaying, payDebts} = usePayDebts(options);

  // `payDebts` gets the values after validation, and `refetch` serves both the hook and the pull
  // to refresh.
  return (
    <PaymentPage
      form={form}
      limit={limit}
      submitLabel={t('registerPayment')}
      problem={problem}
      isSaving={isPaying}
      onSubmit={payDebts}
      refetch={options.refetch}
    />
  );
}
