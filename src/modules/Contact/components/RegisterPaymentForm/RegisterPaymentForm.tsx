/*
 * Lays out the date, amount, description and payment method of a payment. It holds no values: each
 * field reads and writes the form behind `control` under its own name, and whoever owns that form
 * validates and submits. The names must match the keys in `getValidationSchema`, or a field's
 * value would miss its rule.
 */
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {Control} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {TextField} from '@/modules/core/forms/TextField';
import {AmountField} from '@/modules/Transactions/components/AmountField/AmountField';
import {DateField} from '@/modules/Transactions/components/DateField/DateField';
import {PaymentMethodField} from '@/modules/Transactions/components/PaymentMethodField/PaymentMethodField';
import type {RegisterPaymentInput, RegisterPaymentValues} from './getValidationSchema';

interface RegisterPaymentFormProps {
  /**
   * The types differ before and after validation: `paymentTypeId` is a number while the form is
   * edited and text once it is submitted.
   */
  control: Control<RegisterPaymentInput, unknown, RegisterPaymentValues>;
  /** What is stored of the payment that is being changed. */
  defaultValues?: Partial<RegisterPaymentInput>;
}

/** What was paid of a debt, when and how. */
export function RegisterPaymentForm({control, defaultValues}: RegisterPaymentFormProps) {
  // The labels come from the same branch of texts as the error messages of the schema.
  const {t} = useTranslation('translation', {keyPrefix: 'debts.paymentForm'});
  const {style} = useThemedStyleAdapter(createStyles);

  // Only the amount takes its stored value as a prop as well; the other fields show what the form
  // holds. For a new payment `defaultValues` is missing, and the amount field gets undefined.
  return (
    <View style={style.form}>
      <DateField control={control} name="date" label={t('date')} todayLabel={t('today')} dateFormat="dd MMM yyyy" />
      <AmountField
        control={control}
        name="value"
        label={t('amount')}
        resultLabel={t('totalAmount')}
        defaultValue={defaultValues?.value}
      />
      <TextField
        control={control}
        name="description"
        label={t('description')}
        placeholder={t('descriptionPlaceholder')}
        testID="description-input"
      />
      <PaymentMethodField control={control} name="paymentTypeId" title={t('paymentMethods')} />
    </View>
  );
}

const createStyles = ({spacing}: TallimoTheme) => StyleSheet.create({form: {gap: spacing.m}});
