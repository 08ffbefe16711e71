import {Button, resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {transactionStore} from '@/modules/Cart/transactionStore';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {BottomActionsContainer} from '@/modules/core/design/BottomActionsContainer';
import {KeyboardAwareScrollView} from '@/modules/core/design/keyboard/KeyboardAwareScrollView';
import type {WholeRecord} from '@/modules/core/forms/useFollowRecord';
import {useLeaveGuard} from '@/modules/core/navigation/useLeaveGuard';
import {FormProblem} from '@/modules/Transactions/components/FormProblem';
import {useOwnLines} from '@/modules/Transactions/hooks/useOwnLines';
import {isTransactionSubmitDisabled} from '@/modules/Transactions/utils/isTransactionSubmitDisabled';
import {NewExpenseForm} from './NewExpenseForm';
import {transformPayload, type ExpenseToSave} from './transformPayload';
import {useNewExpenseForm} from './useNewExpenseForm';
import type {NewExpenseFormValues} from './validationSchemaNewExpenseForm';

interface NewExpenseProps {
  defaultValues: WholeRecord<NewExpenseFormValues>;
  /** A recorded expense is changed. */
  isEditing?: boolean;
  /** Of the recorded supplier. */
  supplierName?: string;
  isCategoryLocked?: boolean;
  /** Says why the expense can't be saved so. */
  findProblem?: (expense: {value: number; isOnCredit: boolean}) => string | undefined;
  isSaving: boolean;
  /** Gets also what the user saw of a recorded expense before he changed anything. */
  onSubmit: (expense: ExpenseToSave, seen: ExpenseToSave) => Promise<unknown>;
}

/** The form of an expense above the button that saves it. */
export function NewExpense({
  defaultValues,
  isEditing = false,
  findProblem,
  isSaving,
  onSubmit,
  ...formProps
}: NewExpenseProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.newExpense'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {isConnected} = useInternetConnection();
  const form = useNewExpenseForm({defaultValues, isEditing});
  const problem = findProblem?.({value: form.value, isOnCredit: form.rules.isOnCredit});

  useLeaveGuard({hasUnsavedChanges: form.isDirty, isSaving});
  useOwnLines();

  const submit = form.handleSubmit((values) => {
    const lines = transactionStore.getState();
    return onSubmit(transformPayload(values, lines), transformPayload(form.seen, lines.recordedLines));
  });

  return (
    <View style={style.page}>
      <KeyboardAwareScrollView contentContainerStyle={style.content}>
        <NewExpenseForm {...formProps} form={form} defaultValues={defaultValues} />
      </KeyboardAwareScrollView>
      <BottomActionsContainer containerStyle={style.footer}>
        <FormProblem text={problem} />
        <Button
          useNunito
          size="l"
          type="defaultV2"
          Label={t(isEditing ? 'ctaEditExpense' : 'ctaCreateExpense')}
          loading={isSaving}
          disabled={
            problem !== undefined ||
            isTransactionSubmitDisabled({isValid: form.isValid, isLoading: isSaving, isConnected})
          }
          onPress={submit}
        />
      </BottomActionsContainer>
    </View>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.neutrals.gray_100},
    content: {paddingHorizontal: spacing.m, paddingTop: spacing.m},
    footer: {justifyContent: 'center', minHeight: resPx(80), backgroundColor: colors.neutrals.gray_100},
  });
