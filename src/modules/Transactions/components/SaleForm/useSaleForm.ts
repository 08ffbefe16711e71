import {zodResolver} from '@hookform/resolvers/zod';
import {useRef} from 'react';
import {useForm, useWatch} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {useFollowRecord} from '@/modules/core/forms/useFollowRecord';
import {isOnCredit} from '@/modules/Transactions/utils/isOnCredit';
import {saleSchema, type SaleFormInput, type SaleFormValues} from './saleSchema';
import {useHaveLinesChanged} from './useHaveLinesChanged';

const CHANGE = {shouldDirty: true, shouldValidate: true};

/** Each field has to be there from the start, or the form would count it as added by the user. */
const EMPTY = {customer: undefined, concept: '', discountPercentage: undefined, discountAmount: undefined};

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
  const haveLinesChanged = useHaveLinesChanged();
  const isDirty = formState.isDirty || (isRecorded && haveLinesChanged);
  const [transactionStatus, paymentMethod, amount, keptDiscount = 0] = useWatch({
    control,
    name: ['transactionStatus', 'paymentMethod', 'amount', 'discountAmount'],
  });
  // While nothing is chosen, the discount waits for the next amount.
  const discountAmount = amount > 0 ? keptDiscount : 0;
  const typedDiscount = useRef<'share' | 'money'>(undefined);
  useFollowRecord({
    form,
    record: isRecorded ? values : undefined,
    group: ['amount', 'discountPercentage', 'discountAmount'],
  });

  return {
    control,
    handleSubmit,
    isValid,
    isDirty,
    isSubmitting,
    isDebt: isOnCredit(transactionStatus, paymentMethod),
    amount,
    discountAmount,
    /** What is charged. */
    total: roundMoney(amount - discountAmount),

    changeAmount(newAmount: number) {
      const {amount: oldAmount, discountPercentage, discountAmount: discount} = getValues();
      if (newAmount === oldAmount) return;
      setValue('amount', newAmount, CHANGE);
      if (discountPercentage === undefined || !newAmount) return;

      // What the user typed stays, and the other follows.
      const isShare = typedDiscount.current ? typedDiscount.current === 'share' : isRoundShare(discountPercentage);
      if (isShare) setValue('discountAmount', roundMoney((newAmount * discountPercentage) / 100), CHANGE);
      else if (discount) setValue('discountPercentage', (discount / newAmount) * 100, CHANGE);
    },
    changeDiscountPercentage(percentage?: number) {
      typedDiscount.current = 'share';
      setValue('discountPercentage', percentage, CHANGE);
      if (percentage === undefined) return;
      setValue('discountAmount', roundMoney((getValues().amount * percentage) / 100), CHANGE);
    },
    changeDiscountAmount(typedAmount?: number) {
      typedDiscount.current = 'money';
      const discount = typedAmount && roundMoney(typedAmount);
      setValue('discountAmount', discount, CHANGE);
      // Left unrounded, or a third of 30 000 would come back as 9 999.99.
      if (discount !== undefined) setValue('discountPercentage', (discount / getValues().amount) * 100, CHANGE);
    },
    getConcept: () => getValues().concept,
    changeConcept: (concept: string) => setValue('concept', concept, CHANGE),
  };
}

/** Of a recorded discount only its size is known; nobody types 5.7592 %, so that one was money. */
const isRoundShare = (percentage: number) => Number(percentage.toFixed(4)) === roundMoney(percentage);

export type SaleFormState = ReturnType<typeof useSaleForm>;
