import {useNavigation} from '@react-navigation/native';
import {InputV2, TopAlert, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useController, type Control} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {usePaymentMethodsStore} from '@/modules/Movements/stores/usePaymentMethodsStore';
import {FeatureOnboardingTooltipV2} from '@/modules/Onboarding/components/FeatureOnboardingTooltipV2';
import {AmountCalculator} from '@/modules/Transactions/components/AmountCalculator';
import {ExpenseCalendar} from '@/modules/Transactions/components/ExpenseCalendar';
import {InputSupplierSelect} from '@/modules/Transactions/components/InputSupplierSelect';
import {PaymentMethodSelector} from '@/modules/Transactions/components/PaymentMethodSelector';
import {SelectProductsCard} from '@/modules/Transactions/components/SelectProductsCard';
import {ToggleBar} from '@/modules/Transactions/components/ToggleBar';
import {useTransactionStore} from '@/modules/Transactions/stores/transactionStore';
import {ENewExpenseType} from '@/modules/Transactions/transactionEnumerations';
import {InputCategorySelect} from './InputCategorySelect';
import type {NewExpenseFormState} from './useNewExpenseForm';
import {useNewExpenseTooltips} from './useNewExpenseTooltips';
import type {NewExpenseFormValues} from './validationSchemaNewExpenseForm';
import {validator} from './validator';

interface FieldProps {
  control: Control<NewExpenseFormValues>;
}

interface NewExpenseFormProps {
  form: NewExpenseFormState;
  defaultValues: NewExpenseFormValues;
  /** Of the recorded supplier. */
  supplierName?: string;
  isCategoryLocked?: boolean;
}

/** What was spent, when, on what and how it was paid. */
export function NewExpenseForm({form, defaultValues, supplierName, isCategoryLocked}: NewExpenseFormProps) {
  const {t} = useTexts();
  const {style} = useThemedStyleAdapter(createStyles);
  const {navigate} = useNavigation();
  const tooltips = useNewExpenseTooltips();
  const {control, rules, isDebt} = form;
  const canChangeStatus = !validator(defaultValues).isOnCredit;

  return (
    <View style={style.form}>
      {canChangeStatus && <Status control={control} />}
      {isDebt && <TopAlert type="info" withBorder icon="InfoIcon" text={t('message.debtType')} />}
      <ExpenseDate control={control} />
      <FeatureOnboardingTooltipV2
        text={t('onboarding.selectCategory')}
        shouldShow={tooltips.showFirstTooltip}
        onHide={tooltips.handleFirstTooltipHide}
      >
        <Category control={control} disabled={isCategoryLocked} onCategorySelected={tooltips.handleCategorySelected} />
      </FeatureOnboardingTooltipV2>
      {rules.showProducts && <SelectProductsCard onPress={() => navigate('SelectProduct', {isSale: false})} />}
      <FeatureOnboardingTooltipV2
        text={t('onboarding.enterValueAndPayment')}
        shouldShow={tooltips.showSecondTooltip}
        onHide={tooltips.handleSecondTooltipHide}
      >
        <Value control={control} defaultValue={defaultValues.value} isByLines={rules.showProducts} />
      </FeatureOnboardingTooltipV2>
      {rules.showContacts && <Supplier control={control} isRequired={rules.isOnCredit} recordedName={supplierName} />}
      {rules.showAlert && <TopAlert type="info" withBorder icon="ReceiptIcon" text={t('message.payroll')} />}
      {!rules.isOnCredit && <PaymentMethods control={control} />}
      <Concept control={control} />
    </View>
  );
}

const useTexts = () => useTranslation('translation', {keyPrefix: 'transactions.newExpense'});

function Status({control}: FieldProps) {
  const {t} = useTexts();
  const {field} = useController({control, name: 'transactionStatusId'});
  const {PAID, DEBT} = ENewExpenseType;

  return (
    <ToggleBar
      leftButton={{label: t('paid'), isActive: field.value === PAID, onPress: () => field.onChange(PAID)}}
      rightButton={{label: t('debt'), isActive: field.value === DEBT, onPress: () => field.onChange(DEBT)}}
    />
  );
}

function ExpenseDate({control}: FieldProps) {
  const {t} = useTexts();
  const {field} = useController({control, name: 'date'});

  return (
    <ExpenseCalendar label={t('expenseDate')} todayLabel={t('today')} date={field.value} onChangeDate={field.onChange} />
  );
}

interface CategoryProps extends FieldProps {
  disabled?: boolean;
  onCategorySelected: () => void;
}

function Category({control, disabled, onCategorySelected}: CategoryProps) {
  const {t} = useTexts();
  const {field} = useController({control, name: 'spendCategoryId'});

  return (
    <InputCategorySelect
      isRequired
      disabled={disabled}
      label={t('category.expenseCategory')}
      labelInBottomSheet={t('category.chooseCategory')}
      placeholder={t('category.selectOption')}
      selectedValue={field.value}
      onSelect={(id) => {
        field.onChange(id);
        onCategorySelected();
      }}
    />
  );
}

/** The total of the chosen products or, without any, an amount to be typed. */
function Value({control, defaultValue, isByLines}: FieldProps & {defaultValue: number; isByLines: boolean}) {
  const {t} = useTranslation('translation', {keyPrefix: 'debts.paymentForm'});
  const {field} = useController({control, name: 'value'});
  const {formatCurrency} = useFormatCurrency();
  const {hasLines} = useTransactionStore(({productsSelected, variantsSelected}) => ({
    hasLines: productsSelected.length + variantsSelected.length > 0,
  }));

  if (isByLines && hasLines) {
    return (
      <View>
        <Typography variant="s" fontWeight="800">
          {t('totalAmount')}:
        </Typography>
        <Typography variant="xxl" fontWeight="800">
          {formatCurrency(field.value)}
        </Typography>
      </View>
    );
  }
  return (
    <AmountCalculator
      label={t('amount')}
      resultLabel={t('totalAmount')}
      value={field.value}
      defaultValue={defaultValue}
      onChange={field.onChange}
      onBlur={field.onBlur}
    />
  );
}

function Supplier({control, isRequired, recordedName}: FieldProps & {isRequired: boolean; recordedName?: string}) {
  const {t} = useTexts();
  const {field} = useController({control, name: 'contactId'});

  return (
    <InputSupplierSelect
      label={t('supplier.supplier')}
      placeholder={t('supplier.selectOption')}
      labelInBottomSheet={t('supplier.chooseSupplier')}
      inputSearchPlaceholderInBottomSheet={t('supplier.search')}
      ctaInBottomSheet={t('supplier.ctaNewSupplier')}
      isRequired={isRequired}
      selectedValue={field.value}
      selectedName={field.value ? recordedName : undefined}
      onSelect={({id}) => field.onChange(id)}
    />
  );
}

function PaymentMethods({control}: FieldProps) {
  const {t} = useTexts();
  const {field} = useController({control, name: 'paymentTypeId'});
  const {paymentMethods} = usePaymentMethodsStore();

  return (
    <PaymentMethodSelector
      isRequired
      title={t('paymentMethod')}
      items={paymentMethods}
      selectedItem={field.value}
      onItemPress={field.onChange}
    />
  );
}

function Concept({control}: FieldProps) {
  const {t} = useTexts();
  const {field} = useController({control, name: 'description'});

  return (
    <InputV2
      label={t('concept')}
      placeholder={t('conceptPlaceholder')}
      value={field.value}
      clearTextOnFocus={false}
      onChangeText={field.onChange}
      onBlur={field.onBlur}
      testID="concept-input"
    />
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({form: {gap: spacing.m, paddingBottom: spacing.l}});
