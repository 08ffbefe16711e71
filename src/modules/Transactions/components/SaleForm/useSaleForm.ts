import {zodResolver} from '@hookform/resolvers/zod';
import {useForm, useWatch} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {useStore} from 'zustand';
import {haveLinesChanged} from '@/modules/Cart/haveLinesChanged';
import {transactionStore} from '@/modules/Cart/transactionStore';
import {AS_TYPED} from '@/modules/core/forms/asTyped';
import {useFollowRecord} from '@/modules/core/forms/useFollowRecord';
import {isOnCredit} from '@/modules/Transactions/utils/isOnCredit';
import {saleSchema, type SaleFormInput, type SaleFormValues} from './saleSchema';
import {useDiscountCalculations} from './useDiscountCalculations';

/** Each field has to be there from the start, or the form would count it as added by the user. */
const EMPTY = {
  saleDate: undefined,
  customer: undefined,
  concept: '',
  discountPercentage: undefined,
  discountAmount: undefined,
  recordedPrice: undefined,
};

interface SaleFormOptions {
  initialFormData: SaleFormInput;
  /** The data is that of a recorded sale, which somebody else may be changing too. */
  isRecorded?: boolean;
}

/** The form of a new sale and of one that is being changed. */
export function useSaleForm({initialFormData, isRecorded = false}: SaleFormOptions) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const values = {...EMPTY, ...initialFormData};
  const form = useForm<SaleFormInput, unknown, SaleFormValues>({
    mode: 'onChange',
    resolver: zodResolver(saleSchema(t)),
    defaultValues: values,
  });
  const {control, formState, getValues, setValue, handleSubmit} = form;
  const {isValid, isSubmitting} = formState;
  const areLinesChanged = useStore(transactionStore, haveLinesChanged);
  const isDirty = formState.isDirty || (isRecorded && areLinesChanged);
  const [transactionStatus, paymentMethod] = useWatch({control, name: ['transactionStatus', 'paymentMethod']});
  const seen = useFollowRecord({
    form,
    record: isRecorded ? values : undefined,
    groups: [
      ['amount', 'discountPercentage', 'discountAmount', 'recordedPrice'],
      ['transactionStatus', 'paymentMethod'],
    ],
  });

  return {
    control,
    handleSubmit,
    isValid,
    isDirty,
    isSubmitting,
    /** The record as the user saw it before he changed anything. */
    seen,
    isDebt: isOnCredit(transactionStatus, paymentMethod),
    ...useDiscountCalculations(form),
    getConcept: () => getValues().concept,
    changeConcept: (concept: string) => setValue('concept', concept, AS_TYPED),
  };
}

export type SaleFormState = ReturnType<typeof useSaleForm>;
