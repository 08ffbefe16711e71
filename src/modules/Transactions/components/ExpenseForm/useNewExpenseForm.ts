import {zodResolver} from '@hookform/resolvers/zod';
import {useEffect, useEffectEvent} from 'react';
import {useForm, useWatch} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {useStore} from 'zustand';
import {addUpCart} from '@/modules/Cart/addUpCart';
import {haveLinesChanged} from '@/modules/Cart/haveLinesChanged';
import {transactionStore} from '@/modules/Cart/transactionStore';
import type {ChosenLines} from '@/modules/Cart/types';
import {useFollowRecord, type WholeRecord} from '@/modules/core/forms/useFollowRecord';
import {useNameAfterLines} from '@/modules/Transactions/hooks/useNameAfterLines';
import {ENewExpenseType} from '@/modules/Transactions/transactionEnumerations';
import {validationSchemaNewExpenseForm, type NewExpenseFormValues} from './validationSchemaNewExpenseForm';
import {validator} from './validator';

interface NewExpenseFormOptions {
  defaultValues: WholeRecord<NewExpenseFormValues>;
  isEditing: boolean;
}

/** The form of an expense. Its value and its concept follow the products that are chosen. */
export function useNewExpenseForm({defaultValues, isEditing}: NewExpenseFormOptions) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.newExpense'});
  const form = useForm<NewExpenseFormValues>({
    mode: 'onChange',
    resolver: zodResolver(validationSchemaNewExpenseForm(t)),
    defaultValues,
  });
  const {control, formState, getValues, setValue, handleSubmit} = form;
  const {isValid, isDirty, isSubmitting} = formState;
  const areLinesChanged = useStore(transactionStore, haveLinesChanged);
  const seen = useFollowRecord({
    form,
    record: isEditing ? defaultValues : undefined,
    groups: [['transactionStatusId', 'paymentTypeId']],
  });
  const [transactionStatusId, paymentTypeId, spendCategoryId, contactId, value] = useWatch({
    control,
    name: ['transactionStatusId', 'paymentTypeId', 'spendCategoryId', 'contactId', 'value'],
  });
  const rules = validator({transactionStatusId, paymentTypeId, spendCategoryId, contactId});

  useEffect(() => {
    if (!rules.showContacts) setValue('contactId', '');
  }, [rules.showContacts, setValue]);

  const followLines = useEffectEvent((lines: ChosenLines & {areLinesRecorded: boolean}, previous: ChosenLines) => {
    const [{totalCost, lineCount}, before] = [addUpCart(lines), addUpCart(previous)];
    // The first ones take the place of a typed amount, also without a cost.
    const areFirst = lineCount > 0 && before.lineCount === 0;
    if (areFirst || totalCost !== before.totalCost) {
      // For recorded lines the supplier may have asked for another amount.
      setValue('value', lines.areLinesRecorded ? defaultValues.value : totalCost, {shouldValidate: true});
    }
  });
  useEffect(() => transactionStore.subscribe((lines, previous) => followLines(lines, previous)), []);
  useNameAfterLines({
    getName: () => getValues('description'),
    setName: (name) => setValue('description', name),
  });

  return {
    control,
    handleSubmit,
    isValid: isValid && !rules.isRequired,
    isDirty: isDirty || areLinesChanged,
    isSubmitting,
    /** The record as the user saw it before he changed anything. */
    seen,
    rules,
    value,
    isDebt: transactionStatusId === ENewExpenseType.DEBT,
  };
}

export type NewExpenseFormState = ReturnType<typeof useNewExpenseForm>;
