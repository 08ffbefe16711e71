import {useNavigation} from '@react-navigation/native';
import {TopAlert, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useWatch, type Control} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useTransactionStore} from '@/modules/Cart/transactionStore';
import {LARGEST_AMOUNT} from '@/modules/core/format/moneyLimits';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {TextField} from '@/modules/core/forms/TextField';
import {useController} from '@/modules/core/forms/useController';
import {FeatureOnboardingTooltipV2} from '@/modules/Onboarding/components/FeatureOnboardingTooltipV2';
import {AmountField} from '@/modules/Transactions/components/AmountField/AmountField';
import {InputSupplierSelect} from '@/modules/Transactions/components/ContactSelect/InputSupplierSelect';
import {DateField} from '@/modules/Transactions/components/DateField/DateField';
import {FormProblem} from '@/modules/Transactions/components/FormProblem';
import {PaymentMethodField} from '@/modules/Transactions/components/PaymentMethodField/PaymentMethodField';
import {SelectProductsCard} from '@/modules/Transactions/components/SelectProductsCard';
import {StatusField} from '@/modules/Transactions/components/StatusField';
import {isOnCredit} from '@/modules/Transactions/utils/isOnCredit';
import {InputCategorySelect} from './InputCategorySelect';
import type {NewExpenseFormState} from './useNewExpenseForm';
import {useNewExpenseTooltips} from './useNewExpenseTooltips';
import type {NewExpenseFormValues} from './validationSchemaNewExpenseForm';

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
  const {control, rules, isDebt, seen} = form;
  const canChangeStatus = !isOnCredit(seen.transactionStatusId, seen.paymentTypeId);

  return (
    <View style={style.form}>
      {canChangeStatus && <StatusField control={control} name="transactionStatusId" dateName="date" />}
      {isDebt && <TopAlert type="info" withBorder icon="InfoIcon" text={t('message.debtType')} />}
      <DateField
        control={control}
        name="date"
        label={t('expenseDate')}
        todayLabel={t('today')}
        canBeLater={rules.isOnCredit}
      />
      <FeatureOnboardingTooltipV2
        text={t('onboarding.selectCategory')}
        shouldShow={tooltips.showFirstTooltip}
        onHide={tooltips.handleFirstTooltipHide}
      >
        <NewExpenseCategorySelect
          control={control}
          disabled={isCategoryLocked}
          onCategorySelected={tooltips.handleCategorySelected}
        />
      </FeatureOnboardingTooltipV2>
      {rules.showProducts && <SelectProductsCard onPress={() => navigate('SelectProduct', {isSale: false})} />}
      <FeatureOnboardingTooltipV2
        text={t('onboarding.enterValueAndPayment')}
        shouldShow={tooltips.showSecondTooltip}
        onHide={tooltips.handleSecondTooltipHide}
      >
        <NewExpenseValue control={control} defaultValue={defaultValues.value} isByLines={rules.showProducts} />
      </FeatureOnboardingTooltipV2>
      {rules.showContacts && (
        <NewExpenseSupplierSelect control={control} isRequired={rules.isOnCredit} recordedName={supplierName} />
      )}
      {rules.showAlert && <TopAlert type="info" withBorder icon="ReceiptIcon" text={t('message.payroll')} />}
      {!rules.isOnCredit && <PaymentMethodField control={control} name="paymentTypeId" title={t('paymentMethod')} />}
      <TextField
        control={control}
        name="description"
        label={t('concept')}
        placeholder={t('conceptPlaceholder')}
        testID="concept-input"
      />
    </View>
  );
}

const useTexts = () => useTranslation('translation', {keyPrefix: 'transactions.newExpense'});

interface CategoryProps extends FieldProps {
  disabled?: boolean;
  onCategorySelected: () => void;
}

function NewExpenseCategorySelect({control, disabled, onCategorySelected}: CategoryProps) {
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
function NewExpenseValue({control, defaultValue, isByLines}: FieldProps & {defaultValue: number; isByLines: boolean}) {
  const {t} = useTranslation();
  const value = useWatch({control, name: 'value'});
  const {formatCurrency} = useFormatCurrency();
  const {hasLines} = useTransactionStore(({productsSelected, variantsSelected}) => ({
    hasLines: productsSelected.length + variantsSelected.length > 0,
  }));

  if (isByLines && hasLines) {
    return (
      <View>
        <Typography variant="s" fontWeight="800">
          {t('debts.paymentForm.totalAmount')}:
        </Typography>
        <Typography variant="xxl" fontWeight="800">
          {formatCurrency(value)}
        </Typography>
        <FormProblem text={value > LARGEST_AMOUNT ? t('transactions.validations.amountMax') : undefined} />
        <FormProblem text={value > 0 ? undefined : t('transactions.newExpense.validations.costs')} />
      </View>
    );
  }
  return (
    <AmountField
      control={control}
      name="value"
      label={t('debts.paymentForm.amount')}
      resultLabel={t('debts.paymentForm.totalAmount')}
      defaultValue={defaultValue}
    />
  );
}

function NewExpenseSupplierSelect({
  control,
  isRequired,
  recordedName,
}: FieldProps & {isRequired: boolean; recordedName?: string}) {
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

const createStyles = ({spacing}: TallimoTheme) => StyleSheet.create({form: {gap: spacing.m, paddingBottom: spacing.l}});
