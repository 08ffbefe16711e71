/*
 * Shows the inputs for cost and margin and, below them, the suggested price. Nothing is calculated
 * here: the typed texts go into the caller's form through `control`, and the price comes back as a
 * finished number that is only formatted. The button beside the margin's label just calls
 * `onOpenInfo`, so the caller decides how the explanation appears.
 */
import {resPx, SpokenText, Typography, useTheme} from 'native-ui-kit';
import type {InputV2Props} from 'native-ui-kit/fields/InputV2';
import {NEARBY_PRESS} from 'native-ui-kit/theme/touchTarget';
import type {Control} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {Pressable, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {TextField} from '@/modules/core/forms/TextField';
import {FieldLabel} from '@/modules/Inventory/components/FieldLabel';
import {GreyBlock} from './GreyBlock';
import type {CalculatorTexts} from './usePriceCalculator';

/**
 * The caller must pass a new `suggestedPrice` when the texts change, as this component doesn't
 * watch the form.
 */
interface PriceCalculatorFormProps {
  control: Control<CalculatorTexts>;
  suggestedPrice: number;
  onOpenInfo: () => void;
}

export function PriceCalculatorForm({control, suggestedPrice, onOpenInfo}: PriceCalculatorFormProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.priceCalculator'});
  const {colors} = useTheme().theme;
  const {formatCurrency} = useFormatCurrency();

  // The two inputs get their names in different ways. The cost has a plain `label`, while the
  // margin needs a button beside its label, so the text stands in `FieldLabel` and is repeated as
  // `accessibilityLabel`. Without that the margin input would have no label of its own.
  return (
    <>
      <NumberInput
        control={control}
        name="cost"
        label={t('costLabel')}
        placeholder={t('costPlaceholder')}
        testID="price-calculator-cost-input"
      />
      <View>
        <FieldLabel text={t('marginLabel')}>
          <Pressable
            role="button"
            accessibilityLabel={t('accessibility.infoButton')}
            hitSlop={NEARBY_PRESS}
            onPress={onOpenInfo}
            testID="pct-info-button"
          >
            <AppIcon name="info" size={resPx(16)} />
          </Pressable>
        </FieldLabel>
        <NumberInput
          control={control}
          name="margin"
          accessibilityLabel={t('marginLabel')}
          placeholder={t('marginPlaceholder')}
          testID="price-calculator-margin-input"
        />
      </View>
      <GreyBlock>
        <Typography variant="s" color={colors.neutrals.gray_800}>
          {t('suggestedPriceLabel')}
        </Typography>
        <SpokenText onlyChanges variant="xl" fontWeight="800">
          {formatCurrency(suggestedPrice)}
        </SpokenText>
      </GreyBlock>
    </>
  );
}

/**
 * `name` accepts only the keys of `CalculatorTexts`, so a misspelt field fails at compile time.
 * The decimal keyboard is just a help for typing and checks nothing: pasted text can still hold
 * other characters, and whoever reads the form must turn the text into a number.
 */
type NumberInputProps = Pick<InputV2Props, 'label' | 'accessibilityLabel' | 'placeholder' | 'testID'> & {
  control: Control<CalculatorTexts>;
  name: keyof CalculatorTexts;
};

/** Keeps the number as it was typed. */
const NumberInput = (props: NumberInputProps) => (
  <TextField {...props} keyboardType="decimal-pad" returnKeyType="done" autoComplete="off" selectTextOnFocus />
);
