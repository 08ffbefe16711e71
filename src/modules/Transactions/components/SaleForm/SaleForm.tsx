import {useNavigation} from '@react-navigation/native';
import {InputV2, TopAlert, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useEffect, useEffectEvent, type ReactNode} from 'react';
import {useController} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {usePaymentMethodsStore} from '@/modules/Movements/stores/usePaymentMethodsStore';
import {FeatureOnboardingTooltipV2} from '@/modules/Onboarding/components/FeatureOnboardingTooltipV2';
import {useFeatureOnboarding} from '@/modules/Onboarding/hooks/useFeatureOnboarding';
import {AmountCalculator} from '@/modules/Transactions/components/AmountCalculator';
import {ExpenseCalendar} from '@/modules/Transactions/components/ExpenseCalendar';
import {InputCustomerSelect} from '@/modules/Transactions/components/InputCustomerSelect';
import {PaymentMethodSelector} from '@/modules/Transactions/components/PaymentMethodSelector';
import {SelectProductsCard} from '@/modules/Transactions/components/SelectProductsCard';
import {ToggleBar} from '@/modules/Transactions/components/ToggleBar';
import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';
import {DiscountInput} from './DiscountInput';
import type {SaleFormInput} from './saleSchema';
import {useProductCalculations} from './useProductCalculations';
import type {SaleFormState} from './useSaleForm';

interface FieldProps {
  form: SaleFormState;
  /** What is stored of the sale that is being changed. */
  defaultValues?: SaleFormInput;
}

interface SaleFormProps extends FieldProps {
  withProducts: boolean;
  /** Stands below the fields. */
  children?: ReactNode;
}

/** What was sold, when, to whom and how it was paid. */
export function SaleForm({form, defaultValues, withProducts, children}: SaleFormProps) {
  const {t} = useTranslation();
  const {style} = useThemedStyleAdapter(createStyles);
  const {navigate} = useNavigation();
  const {isTaskCompleted} = useFeatureOnboarding();
  const isFirstSale = !isTaskCompleted('create_sale');
  // What was once sold on credit is paid by payments, not by a change of the sale.
  const canChangeStatus = defaultValues?.transactionStatus !== TransactionStatus.PENDING;

  return (
    <View style={style.form}>
      {canChangeStatus && <TransactionStatusField form={form} />}
      {form.isDebt && !defaultValues && <TopAlert type="info" withBorder text={t('transactions.debtHint')} />}
      <SaleDate form={form} />
      {withProducts ? (
        <SelectProductsCard
          onPress={() => navigate('SelectProduct', {isSale: true, isEdit: defaultValues !== undefined})}
        />
      ) : (
        <FeatureOnboardingTooltipV2 text={t('payments.paymentForm.SaleValueTooltip')} shouldShow={isFirstSale}>
          <Amount form={form} defaultValues={defaultValues} />
        </FeatureOnboardingTooltipV2>
      )}
      <Customer form={form} />
      <DiscountInput form={form} />
      {!form.isDebt && (
        <FeatureOnboardingTooltipV2
          text={t('payments.paymentForm.PaymentMethodTooltip')}
          shouldShow={isFirstSale && withProducts}
          arrowPosition="left"
        >
          <PaymentMethod form={form} />
        </FeatureOnboardingTooltipV2>
      )}
      <Concept form={form} defaultValues={defaultValues} />
      {children}
    </View>
  );
}

const useTexts = () => useTranslation('translation', {keyPrefix: 'transactions'});

function TransactionStatusField({form}: FieldProps) {
  const {t} = useTexts();
  const {field} = useController({control: form.control, name: 'transactionStatus'});
  const {PAID, PENDING} = TransactionStatus;

  return (
    <ToggleBar
      leftButton={{label: t('paid'), isActive: field.value === PAID, onPress: () => field.onChange(PAID)}}
      rightButton={{label: t('debt'), isActive: field.value === PENDING, onPress: () => field.onChange(PENDING)}}
    />
  );
}

function SaleDate({form}: FieldProps) {
  const {t} = useTexts();
  const {field} = useController({control: form.control, name: 'saleDate'});

  return (
    <ExpenseCalendar
      label={t('createFreeSale.saleDate')}
      todayLabel={t('today')}
      date={field.value}
      onChangeDate={field.onChange}
    />
  );
}

function Amount({form, defaultValues}: FieldProps) {
  const {t} = useTexts();
  const {field, fieldState} = useController({control: form.control, name: 'amount'});

  return (
    <AmountCalculator
      label={t('createFreeSale.valuePlaceHolder')}
      resultLabel={t('createFreeSale.totalAmount')}
      value={field.value}
      defaultValue={defaultValues?.amount}
      error={fieldState.error}
      onChange={form.changeAmount}
      onBlur={field.onBlur}
    />
  );
}

function Customer({form}: FieldProps) {
  const {field} = useController({control: form.control, name: 'customer'});

  return <InputCustomerSelect customer={field.value} isRequired={form.isDebt} onSelect={field.onChange} />;
}

function PaymentMethod({form}: FieldProps) {
  const {t} = useTexts();
  const {field} = useController({control: form.control, name: 'paymentMethod'});
  const {paymentMethods} = usePaymentMethodsStore();

  return (
    <PaymentMethodSelector
      isRequired
      title={t('createFreeSale.paymentMethod')}
      items={paymentMethods}
      selectedItem={field.value}
      onItemPress={field.onChange}
    />
  );
}

/** Names the sale after its lines, unless it had a name of its own. */
function Concept({form, defaultValues}: FieldProps) {
  const {t} = useTexts();
  const {field} = useController({control: form.control, name: 'concept'});
  const {linesText} = useProductCalculations();
  const text = defaultValues?.concept || linesText;

  const write = useEffectEvent(() => {
    field.onChange(text);
  });
  useEffect(() => write(), [text]);

  return (
    <InputV2
      label={t('createFreeSale.concept')}
      placeholder={t('createFreeSale.conceptPlaceholder')}
      value={field.value ?? ''}
      clearTextOnFocus={false}
      onChangeText={field.onChange}
      onBlur={field.onBlur}
      testID="concept-input"
    />
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({form: {gap: spacing.m, paddingBottom: spacing.xl}});
