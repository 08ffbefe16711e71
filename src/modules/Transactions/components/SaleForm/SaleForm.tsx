import {useNavigation} from '@react-navigation/native';
import {TopAlert, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {useWatch} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {TextField} from '@/modules/core/forms/TextField';
import {useController} from '@/modules/core/forms/useController';
import {FeatureOnboardingTooltipV2} from '@/modules/Onboarding/components/FeatureOnboardingTooltipV2';
import {useFeatureOnboarding} from '@/modules/Onboarding/hooks/useFeatureOnboarding';
import {AmountField} from '@/modules/Transactions/components/AmountField/AmountField';
import {InputCustomerSelect} from '@/modules/Transactions/components/ContactSelect/InputCustomerSelect';
import {DateField} from '@/modules/Transactions/components/DateField/DateField';
import {PaymentMethodField} from '@/modules/Transactions/components/PaymentMethodField/PaymentMethodField';
import {SelectProductsCard} from '@/modules/Transactions/components/SelectProductsCard';
import {StatusField} from '@/modules/Transactions/components/StatusField';
import {isOnCredit} from '@/modules/Transactions/utils/isOnCredit';
import {DiscountInput} from './DiscountInput';
import type {SaleFormInput} from './saleSchema';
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
  const {control, isDebt} = form;
  const {navigate} = useNavigation();
  const {isTaskCompleted} = useFeatureOnboarding();
  const isFirstSale = !isTaskCompleted('create_sale');
  const amount = useWatch({control, name: 'amount'});
  const {transactionStatus, paymentMethod} = form.seen;
  const canChangeStatus = !defaultValues || !isOnCredit(transactionStatus, paymentMethod);

  return (
    <View style={style.form}>
      {canChangeStatus && <StatusField control={control} name="transactionStatus" dateName="saleDate" />}
      {isDebt && !defaultValues && <TopAlert type="info" withBorder text={t('transactions.debtHint')} />}
      <DateField
        control={control}
        name="saleDate"
        label={t('transactions.createFreeSale.saleDate')}
        todayLabel={t('transactions.today')}
        canBeLater={isDebt}
      />
      {withProducts ? (
        <SelectProductsCard
          onPress={() => navigate('SelectProduct', {isSale: true, isEdit: defaultValues !== undefined})}
        />
      ) : (
        <FeatureOnboardingTooltipV2
          text={t('payments.paymentForm.SaleValueTooltip')}
          shouldShow={isFirstSale && !amount}
        >
          <AmountField
            control={control}
            name="amount"
            label={t('transactions.createFreeSale.valuePlaceHolder')}
            resultLabel={t('transactions.createFreeSale.totalAmount')}
            defaultValue={defaultValues?.amount}
            onChange={form.changeAmount}
          />
        </FeatureOnboardingTooltipV2>
      )}
      <Customer form={form} />
      <DiscountInput form={form} />
      {!isDebt && (
        <FeatureOnboardingTooltipV2
          text={t('payments.paymentForm.PaymentMethodTooltip')}
          shouldShow={isFirstSale && withProducts}
          arrowPosition="left"
        >
          <PaymentMethodField
            control={control}
            name="paymentMethod"
            title={t('transactions.createFreeSale.paymentMethod')}
          />
        </FeatureOnboardingTooltipV2>
      )}
      <TextField
        control={control}
        name="concept"
        label={t('transactions.createFreeSale.concept')}
        placeholder={t('transactions.createFreeSale.conceptPlaceholder')}
        testID="concept-input"
      />
      {children}
    </View>
  );
}

function Customer({form}: FieldProps) {
  const {field} = useController({control: form.control, name: 'customer'});

  return <InputCustomerSelect customer={field.value} isRequired={form.isDebt} onSelect={field.onChange} />;
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({form: {gap: spacing.m, paddingBottom: spacing.xl}});
