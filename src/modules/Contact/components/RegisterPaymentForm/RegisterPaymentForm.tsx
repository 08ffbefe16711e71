import {InputV2, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useController, type Control} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {usePaymentMethodsStore} from '@/modules/Movements/stores/usePaymentMethodsStore';
import {AmountCalculator} from '@/modules/Transactions/components/AmountCalculator';
import {ExpenseCalendar} from '@/modules/Transactions/components/ExpenseCalendar';
import {PaymentMethodSelector} from '@/modules/Transactions/components/PaymentMethodSelector';
import type {RegisterPaymentInput, RegisterPaymentValues} from './getValidationSchema';

interface FieldProps {
  control: Control<RegisterPaymentInput, unknown, RegisterPaymentValues>;
}

interface RegisterPaymentFormProps extends FieldProps {
  /** What is stored of the payment that is being changed. */
  defaultValues?: Partial<RegisterPaymentInput>;
}

/** What was paid of a debt, when and how. */
export function RegisterPaymentForm({control, defaultValues}: RegisterPaymentFormProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.form}>
      <DateInput control={control} />
      <AmountInput control={control} defaultValue={defaultValues?.value} />
      <DescriptionInput control={control} />
      <PaymentMethod control={control} />
    </View>
  );
}

const useTexts = () => useTranslation('translation', {keyPrefix: 'debts.paymentForm'});

function DateInput({control}: FieldProps) {
  const {t} = useTexts();
  const {field} = useController({control, name: 'date'});

  return (
    <ExpenseCalendar
      label={t('date')}
      todayLabel={t('today')}
      dateFormat="dd MMM yyyy"
      date={field.value}
      onChangeDate={field.onChange}
    />
  );
}

function AmountInput({control, defaultValue}: FieldProps & {defaultValue?: number}) {
  const {t} = useTexts();
  const {field, fieldState} = useController({control, name: 'value'});

  return (
    <AmountCalculator
      label={t('amount')}
      resultLabel={t('totalAmount')}
      value={field.value}
      defaultValue={defaultValue}
      error={fieldState.error}
      onChange={field.onChange}
      onBlur={field.onBlur}
    />
  );
}

function DescriptionInput({control}: FieldProps) {
  const {t} = useTexts();
  const {field} = useController({control, name: 'description'});

  return (
    <InputV2
      label={t('description')}
      placeholder={t('descriptionPlaceholder')}
      value={field.value ?? ''}
      clearTextOnFocus={false}
      onChangeText={field.onChange}
      onBlur={field.onBlur}
      testID="description-input"
    />
  );
}

function PaymentMethod({control}: FieldProps) {
  const {t} = useTexts();
  const {field} = useController({control, name: 'paymentTypeId'});
  const {paymentMethods} = usePaymentMethodsStore();

  return (
    <PaymentMethodSelector
      isRequired
      title={t('paymentMethods')}
      items={paymentMethods}
      selectedItem={field.value}
      onItemPress={field.onChange}
    />
  );
}

const createStyles = ({spacing}: TallimoTheme) => StyleSheet.create({form: {gap: spacing.m}});
