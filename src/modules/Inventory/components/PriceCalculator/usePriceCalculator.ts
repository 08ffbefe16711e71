import {zodResolver} from '@hookform/resolvers/zod';
import {useForm, useWatch} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {z} from 'zod';
import {readMoney} from '@/modules/core/format/readMoney';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';

export interface CalculatorTexts {
  cost: string;
  margin: string;
}

/** Suggests a price from what a product costs and the percentage to add, both as they were typed. */
export function usePriceCalculator(onApply: (price: number, cost: number) => void) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.priceCalculator.validation'});
  const {country} = useStoreCountry();
  const read = (text: string) => (/\d/.test(text) ? (readMoney(text, country.locale) ?? NaN) : NaN);

  const schema = z.object({
    cost: z
      .string()
      .trim()
      .min(1, {error: t('costRequired'), abort: true})
      .refine((cost) => read(cost) > 0, t('costPositive')),
    margin: z
      .string()
      .trim()
      .min(1, {error: t('marginRequired'), abort: true})
      .refine((margin) => read(margin) >= 0, t('marginNonNegative')),
  });
  const {control, formState, handleSubmit} = useForm<CalculatorTexts>({
    mode: 'onTouched',
    resolver: zodResolver(schema),
    defaultValues: {cost: '', margin: ''},
  });

  const calculate = (texts: CalculatorTexts) => {
    const cost = read(texts.cost) || 0;
    return roundMoney(cost + (cost * (read(texts.margin) || 0)) / 100);
  };
  const [cost, margin] = useWatch({control, name: ['cost', 'margin']});

  return {
    control,
    isValid: formState.isValid,
    suggestedPrice: calculate({cost, margin}),
    submit: handleSubmit((texts) => onApply(calculate(texts), read(texts.cost))),
  };
}
