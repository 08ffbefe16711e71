import {zodResolver} from '@hookform/resolvers/zod';
import {useForm, useWatch} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';
import {saleSchema, type SaleFormInput, type SaleFormValues} from './saleSchema';

const CHANGE = {shouldDirty: true, shouldValidate: true};

/** The form of a new sale and of one that is being changed. */
export function useSaleForm({initialFormData}: {initialFormData: SaleFormInput}) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {control, formState, getValues, setValue, handleSubmit} = useForm<SaleFormInput, unknown, SaleFormValues>({
    mode: 'onChange',
    resolver: zodResolver(saleSchema(t)),
    defaultValues: initialFormData,
  });
  const {isValid, isDirty, isSubmitting} = formState;
  const [transactionStatus, amount, discountAmount = 0] = useWatch({
    control,
    name: ['transactionStatus', 'amount', 'discountAmount'],
  });

  return {
    control,
    handleSubmit,
    isValid,
    isDirty,
    isSubmitting,
    isDebt: transactionStatus === TransactionStatus.PENDING,
    amount,
    discountAmount,
    /** What is charged. */
    total: roundMoney(amount - discountAmount),

    changeAmount(newAmount: number) {
      const {amount: oldAmount, discountPercentage} = getValues();
      if (newAmount === oldAmount) return;
      setValue('amount', newAmount, CHANGE);
      if (discountPercentage === undefined) return;
      setValue('discountAmount', roundMoney((newAmount * discountPercentage) / 100), CHANGE);
    },
    changeDiscountPercentage(percentage?: number) {
      setValue('discountPercentage', percentage, CHANGE);
      if (percentage === undefined) return;
      setValue('discountAmount', roundMoney((getValues().amount * percentage) / 100), CHANGE);
    },
    changeDiscountAmount(discount?: number) {
      setValue('discountAmount', discount, CHANGE);
      // Left unrounded, or a third of 30 000 would come back as 9 999.99.
      if (discount !== undefined) setValue('discountPercentage', (discount / getValues().amount) * 100, CHANGE);
    },
  };
}

export type SaleFormState = ReturnType<typeof useSaleForm>;
