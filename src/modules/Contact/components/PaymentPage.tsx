/*
 * Puts the payment fields above a save button and decides what a press leads to. A valid payment
 * within `limit` goes straight to `onSubmit`; one above it opens `PaymentConfirmModal`, which
 * either saves the limit instead or sends the user back to the field. With nothing left to pay,
 * the field gets an error and nothing is sent. The form state belongs to the caller, and only the
 * question whether the sheet is open is kept here.
 */
import {PrimaryButton, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState} from 'react';
import {useWatch} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {RefreshControl, StyleSheet, View} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {BottomActionsContainer} from '@/modules/core/design/BottomActionsContainer';
import {KeyboardAwareScrollView} from '@/modules/core/design/keyboard/KeyboardAwareScrollView';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useLeaveGuard} from '@/modules/core/navigation/useLeaveGuard';
import {FormProblem} from '@/modules/Transactions/components/FormProblem';
import {PaymentConfirmModal} from './PaymentConfirmModal';
import type {RegisterPaymentInput, RegisterPaymentValues} from './RegisterPaymentForm/getValidationSchema';
import {RegisterPaymentForm} from './RegisterPaymentForm/RegisterPaymentForm';
import type {RegisterPaymentFormState} from './RegisterPaymentForm/useRegisterPaymentForm';

interface PaymentPageProps {
  form: RegisterPaymentFormState;
  /** What is stored of the payment that is being changed. */
  defaultValues?: Partial<RegisterPaymentInput>;
  /** The most that can be registered. Whoever enters more is asked whether to leave out the rest. */
  limit: number;
  submitLabel: string;
  /**
   * Blocks the button for a reason of the caller's, on top of an invalid form or a lost
   * connection.
   */
  isDisabled?: boolean;
  /** What the user should know before the next press. */
  problem?: string;
  isSaving: boolean;
  /**
   * The promise has to last until the payment is saved, because the sheet closes once it resolves.
   * If it rejects, the sheet stays open.
   */
  onSubmit: (payment: RegisterPaymentValues) => Promise<unknown>;
  refetch: () => void;
}

/** The form of a payment above the button that saves it. */
export function PaymentPage({
  form,
  defaultValues,
  limit,
  submitLabel,
  isDisabled = false,
  problem,
  isSaving,
  onSubmit,
  refetch,
}: PaymentPageProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'payments.paymentForm'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {formatCurrency} = useFormatCurrency();
  const {isConnected} = useInternetConnection();
  const [isAsking, setIsAsking] = useState(false);
  // Watched, so that the excess in the sheet follows the field. An empty field counts as 0.
  const value = useWatch({control: form.control, name: 'value'}) ?? 0;
  // `isDirty` is the comparison made in `useRegisterPaymentForm`, not the flag inside `formState`.
  useLeaveGuard({hasUnsavedChanges: form.isDirty, isSaving});

  // Runs only once the schema accepts the values. With a limit of 100, an amount of 80 or 100 is
  // saved at once, while 120 opens the sheet with an excess of 20.
  const submit = form.handleSubmit(async (payment) => {
    // Has to come first: with a limit of 0 every valid amount is above it, and the sheet would
    // offer to register a payment of 0.
    if (limit <= 0) form.setError('value', {type: 'limit', message: t('nothingPending')});
    else if (payment.value > limit) setIsAsking(true);
    else await onSubmit(payment);
  });

  // Goes through validation again, so `onSubmit` gets the same converted values as on the direct
  // way.
  const submitLimit = form.handleSubmit(async (payment) => {
    // An amount of 120 with a limit of 100 is sent as 100, with date, description and method
    // unchanged. `Math.min` also keeps the entered amount if the limit has risen above it since
    // the sheet opened.
    await onSubmit({...payment, value: Math.min(payment.value, limit)});
    setIsAsking(false);
  });

  const correct = () => {
    setIsAsking(false);
    // Set by hand, since the schema doesn't know what is still to be paid.
    form.setError('value', {type: 'limit', message: t('pending', {amount: formatCurrency(limit)})});
    // The sheet gives the focus back to the button when it closes.
    setTimeout(() => form.setFocus('value'));
  };

  // While saving, the button shows its loading state and has no handler, but isn't disabled. The
  // excess is rounded because subtracting decimals leaves remainders: 0.3 - 0.1 gives
  // 0.19999999999999998.
  return (
    <View style={style.page}>
      <KeyboardAwareScrollView
        contentContainerStyle={style.content}
        refreshControl={<RefreshControl refreshing={false} onRefresh={refetch} />}
      >
        <RegisterPaymentForm control={form.control} defaultValues={defaultValues} />
      </KeyboardAwareScrollView>
      <BottomActionsContainer containerStyle={style.footer}>
        <FormProblem text={problem} />
        <PrimaryButton
          text={submitLabel}
          testID="save-product-button"
          state={isSaving ? 'LOADING' : 'DEFAULT'}
          disabled={!isSaving && (isDisabled || !form.isValid || !isConnected)}
          onPress={isSaving ? undefined : submit}
        />
      </BottomActionsContainer>
      {isAsking && (
        <PaymentConfirmModal
          excessAmount={roundMoney(value - limit)}
          confirm={submitLimit}
          cancel={correct}
          onDismiss={() => setIsAsking(false)}
          isLoading={isSaving}
        />
      )}
    </View>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.neutrals.gray_100},
    content: {padding: spacing.m},
    footer: {backgroundColor: colors.neutrals.gray_100},
  });
