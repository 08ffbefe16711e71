import {useRef} from 'react';
import {useWatch, type UseFormReturn} from 'react-hook-form';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {AS_TYPED} from '@/modules/core/forms/asTyped';
import type {SaleFormInput, SaleFormValues} from './saleSchema';

/** Keeps the amount of a sale and its discount, as a percentage and in money, at the same price. */
export function useDiscountCalculations({
  control,
  getValues,
  setValue,
}: UseFormReturn<SaleFormInput, unknown, SaleFormValues>) {
  const [amount, keptDiscount = 0] = useWatch({control, name: ['amount', 'discountAmount']});
  // While nothing is chosen, the discount waits for the next amount.
  const discountAmount = amount > 0 ? keptDiscount : 0;
  const typedDiscount = useRef<'share' | 'money'>(undefined);

  return {
    amount,
    discountAmount,
    /** What is charged. */
    total: roundMoney(amount - discountAmount),

    changeAmount(newAmount: number) {
      const {amount: oldAmount, discountPercentage, discountAmount: discount} = getValues();
      if (newAmount === oldAmount) return;
      setValue('amount', newAmount, AS_TYPED);
      if (discountPercentage === undefined || !newAmount) return;

      // What the user typed stays, and the other follows.
      const isShare = typedDiscount.current ? typedDiscount.current === 'share' : isRoundShare(discountPercentage);
      if (isShare) setValue('discountAmount', roundMoney((newAmount * discountPercentage) / 100), AS_TYPED);
      else if (discount) setValue('discountPercentage', (discount / newAmount) * 100, AS_TYPED);
    },
    calculateDiscountFromPercentage(percentage?: number) {
      typedDiscount.current = 'share';
      setValue('discountPercentage', percentage, AS_TYPED);
      const discount = percentage === undefined ? undefined : roundMoney((getValues().amount * percentage) / 100);
      setValue('discountAmount', discount, AS_TYPED);
    },
    calculatePercentageFromDiscount(typedAmount?: number) {
      typedDiscount.current = 'money';
      const discount = typedAmount && roundMoney(typedAmount);
      setValue('discountAmount', discount, AS_TYPED);
      // Left unrounded, or a third of 30 000 would come back as 9 999.99.
      const share = discount === undefined ? undefined : (discount / getValues().amount) * 100;
      setValue('discountPercentage', share, AS_TYPED);
    },
  };
}

/** Of a recorded discount only its size is known; nobody types 5.7592 %, so that one was money. */
const isRoundShare = (percentage: number) => Number(percentage.toFixed(4)) === roundMoney(percentage);
