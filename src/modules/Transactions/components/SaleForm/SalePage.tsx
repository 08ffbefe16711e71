import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {useTranslation} from 'react-i18next';
import {RefreshControl, StyleSheet, View} from 'react-native';
import {useProductCalculations} from '@/modules/Cart/useProductCalculations';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {BottomActionsContainer} from '@/modules/core/design/BottomActionsContainer';
import {KeyboardAwareScrollView} from '@/modules/core/design/keyboard/KeyboardAwareScrollView';
import {LARGEST_AMOUNT} from '@/modules/core/format/moneyLimits';
import {useLeaveGuard} from '@/modules/core/navigation/useLeaveGuard';
import {FormProblem} from '@/modules/Transactions/components/FormProblem';
import {useNameAfterLines} from '@/modules/Transactions/hooks/useNameAfterLines';
import {isTransactionSubmitDisabled} from '@/modules/Transactions/utils/isTransactionSubmitDisabled';
import type {Sum} from '@/modules/Transactions/utils/listSums';
import {SaleForm} from './SaleForm';
import type {SaleFormInput} from './saleSchema';
import {TransactionFooter} from './TransactionFooter';
import type {SaleFormState} from './useSaleForm';
import {useSetSaleAmount} from './useSetSaleAmount';
import {useTransactionDetailData} from './useTransactionDetailData';

interface SalePageProps {
  form: SaleFormState;
  withProducts: boolean;
  /** What is stored of the sale that is being changed. */
  defaultValues?: SaleFormInput;
  /** What the client of a sale on credit pays at once. */
  partialPaymentAmount?: number;
  /** What is charged, where that is more than the form says, and what it is for. */
  total?: number;
  surcharges?: Sum[];
  submitLabel: string;
  isDisabled?: boolean;
  /** Why the sale can't be saved as it is. */
  problem?: string;
  isLoading: boolean;
  onSubmit: () => void;
  refetch?: () => void;
  /** Stands below the fields. */
  children?: ReactNode;
}

/** The form of a sale above the button that saves it. */
export function SalePage({
  form,
  withProducts,
  defaultValues,
  partialPaymentAmount,
  total = form.total,
  surcharges,
  submitLabel,
  isDisabled,
  problem,
  isLoading,
  onSubmit,
  refetch,
  children,
}: SalePageProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.validations'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {isConnected} = useInternetConnection();
  const {lineCount, profit} = useProductCalculations();
  const {amount, discountAmount, isValid, isDirty, isSubmitting} = form;
  const transactionDetail = useTransactionDetailData({
    amount,
    discountAmount,
    partialPaymentAmount,
    surcharges,
    profit,
    withProducts,
  });
  const areLinesNew = !defaultValues && lineCount > 0;
  useLeaveGuard({hasUnsavedChanges: isDirty || areLinesNew, isSaving: isSubmitting});

  useSetSaleAmount({form, withProducts});
  useNameAfterLines({getName: form.getConcept, setName: form.changeConcept});

  return (
    <View style={style.page}>
      <KeyboardAwareScrollView
        contentContainerStyle={style.content}
        refreshControl={refetch && <RefreshControl refreshing={false} onRefresh={refetch} />}
      >
        <SaleForm form={form} defaultValues={defaultValues} withProducts={withProducts}>
          {children}
        </SaleForm>
      </KeyboardAwareScrollView>
      <BottomActionsContainer containerStyle={style.footer}>
        <FormProblem text={withProducts && amount > LARGEST_AMOUNT ? t('amountMax') : problem} />
        <TransactionFooter
          amount={total}
          productsQuantity={lineCount}
          submitLabel={submitLabel}
          isDisabled={
            isDisabled || problem !== undefined || isTransactionSubmitDisabled({isValid, isLoading, isConnected})
          }
          isLoading={isLoading}
          transactionDetail={transactionDetail}
          showDetail={Boolean(defaultValues) || profit !== 0 || discountAmount > 0 || Boolean(partialPaymentAmount)}
          onSubmit={onSubmit}
        />
      </BottomActionsContainer>
    </View>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.neutrals.gray_100},
    content: {paddingTop: spacing.m, paddingHorizontal: spacing.m},
    footer: {backgroundColor: colors.neutrals.gray_100},
  });
