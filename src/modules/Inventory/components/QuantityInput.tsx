import {
  FontTypes,
  QuantityInput as Stepper,
  resPx,
  resText,
  useThemedStyleAdapter,
  type TallimoTheme,
} from 'native-ui-kit';
import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {getSeparators} from '@/modules/core/format/getSeparators';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';
import {FEW_UNITS} from './ProductList/StockChip';

type StepperProps = ComponentProps<typeof Stepper>;

interface QuantityInputProps extends Omit<StepperProps, 'defaultValue' | 'trashIcon'> {
  quantity?: number;
  /** Takes over each step and each key. */
  onChangeQuantity: (quantity: number) => void;
  /** Holds a typed 0 back until the field is left: it may be that of "0,5", or mean that nothing is wanted. */
  isReportedAtEnd?: boolean;
  /** For a line that is taken away by a button of its own: the steps end at 1. */
  showTrashIcon?: boolean;
  /** Writes small quantities like any other; otherwise they stand out. */
  noValidation?: boolean;
}

/** The stepper of the inventory's cards. */
export function QuantityInput({
  quantity = 0,
  onChangeQuantity,
  isReportedAtEnd = false,
  showTrashIcon = false,
  noValidation = false,
  customContainerStyle,
  ...stepperProps
}: QuantityInputProps) {
  const {country} = useStoreCountry();
  const {style} = useThemedStyleAdapter(createStyles, {
    isLow: quantity <= FEW_UNITS && !noValidation,
    isLong: String(quantity).length > 3,
  });

  return (
    <Stepper
      defaultValue={quantity}
      decimalMark={getSeparators(country.locale).decimal}
      handleChangeQuantity
      onChangeQuantity={onChangeQuantity}
      onTypeQuantity={(typed) => (typed > 0 || !isReportedAtEnd) && onChangeQuantity(typed)}
      trashIcon={showTrashIcon}
      maxLength={15}
      keyboardType="decimal-pad"
      inputMode="decimal"
      returnKeyType="done"
      customContainerStyle={[style.box, customContainerStyle]}
      customInputStyle={style.number}
      {...stepperProps}
    />
  );
}

function createStyles({colors, corners, isLow, isLong}: TallimoTheme & {isLow: boolean; isLong: boolean}) {
  const {gray_500, gray_900} = colors.neutrals;

  return StyleSheet.create({
    box: {height: resPx(38), borderWidth: 2, borderColor: gray_500, borderRadius: corners.m},
    number: {
      width: resPx(54),
      fontFamily: FontTypes.Bold,
      fontSize: resText(isLong ? 12 : 16),
      color: isLow ? colors.semantic.danger.danger_500 : gray_900,
    },
  });
}
