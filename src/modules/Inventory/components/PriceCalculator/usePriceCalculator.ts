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
  const readCost = (text: string) => readNumber(text, country);
  // Hardly any percentage has thousands, so either mark stands before the decimals.
  const readMargin = (text: string) => readNumber(text.replace(',', '.'), {locale: 'en'});

  const schema = z.object({
    cost: z
      .string()
      .trim()
      .min(1, {error: t('costRequired'), abort: true})
      .refine((cost) => readCost(cost) > 0, t('costPositive')),
    margin: z
      .string()
      .trim()
      .min(1, {error: t('marginRequired'), abort: true})
      .refine((margin) => readMargin(margin) >= 0, t('marginNonNegative')),
  });
  const {control, formState, handleSubmit} = useForm<CalculatorTexts>({
    mode: 'onTouched',
    resolver: zodResolver(schema),
    defaultValues: {cost: '', margin: ''},
  });

  const calculate = (texts: CalculatorTexts) => {
    const cost = readCost(texts.cost) || 0;
    return roundMoney(cost + (cost * (readMargin(texts.margin) || 0)) / 100);
  };
  const [cost, margin] = useWatch({control, name: ['cost', 'margin']});

  return {
    control,
    isValid: formState.isValid,
    suggestedPrice: calculate({cost, margin}),
    submit: handleSubmit((texts) => onApply(calculate(texts), readCost(texts.cost))),
  };
}

const readNumber = (text: string, marks: Parameters<typeof readMoney>[1]) =>
  /\d/.test(text) ? (readMoney(text, marks) ?? NaN) : NaN;
