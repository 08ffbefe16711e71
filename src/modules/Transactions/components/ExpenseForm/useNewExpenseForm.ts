import {zodResolver} from '@hookform/resolvers/zod';
import {useEffect, useEffectEvent} from 'react';
import {useForm, useWatch} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import type {SelectedProduct, SelectedVariant} from '@/modules/Inventory/selection/selectedLines';
import {transactionStore} from '@/modules/Transactions/stores/transactionStore';
import {ENewExpenseType} from '@/modules/Transactions/transactionEnumerations';
import {addUpLines} from '@/modules/Transactions/utils/addUpLines';
import {generateProductDescription} from '@/modules/Transactions/utils/generateProductDescription';
import {validationSchemaNewExpenseForm, type NewExpenseFormValues} from './validationSchemaNewExpenseForm';
import {validator} from './validator';

interface NewExpenseFormOptions {
  defaultValues: NewExpenseFormValues;
  isEditing: boolean;
}

interface ChosenLines {
  productsSelected: SelectedProduct[];
  variantsSelected: SelectedVariant[];
}

/** The form of an expense. Its value and, while it is new, its concept follow the products that are chosen. */
export function useNewExpenseForm({defaultValues, isEditing}: NewExpenseFormOptions) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.newExpense'});
  const {control, formState, setValue, handleSubmit} = useForm<NewExpenseFormValues>({
    mode: 'onChange',
    resolver: zodResolver(validationSchemaNewExpenseForm(t)),
    defaultValues,
  });
  const {isValid, isSubmitting} = formState;
  const [transactionStatusId, paymentTypeId, spendCategoryId, contactId] = useWatch({
    control,
    name: ['transactionStatusId', 'paymentTypeId', 'spendCategoryId', 'contactId'],
  });
  const rules = validator({transactionStatusId, paymentTypeId, spendCategoryId, contactId});

  useEffect(() => {
    if (!rules.showContacts) setValue('contactId', '');
  }, [rules.showContacts, setValue]);

  const followLines = useEffectEvent((lines: ChosenLines, previous: ChosenLines) => {
    const cost = addUpCosts(lines);
    if (cost !== addUpCosts(previous)) setValue('value', cost, {shouldValidate: true});

    const concept = describeLines(lines);
    if (!isEditing && concept !== describeLines(previous)) setValue('description', concept);
  });
  useEffect(() => transactionStore.subscribe((lines, previous) => followLines(lines, previous)), []);

  return {
    control,
    handleSubmit,
    isValid: isValid && !rules.isRequired,
    isSubmitting,
    rules,
    isDebt: transactionStatusId === ENewExpenseType.DEBT,
  };
}

const addUpCosts = ({productsSelected, variantsSelected}: ChosenLines) =>
  addUpLines('cost', [...productsSelected, ...variantsSelected]);

const describeLines = ({productsSelected, variantsSelected}: ChosenLines) =>
  generateProductDescription({products: productsSelected, variants: variantsSelected});

export type NewExpenseFormState = ReturnType<typeof useNewExpenseForm>;
