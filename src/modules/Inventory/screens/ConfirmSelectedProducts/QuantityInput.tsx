import {
  FontTypes,
  QuantityInput as Stepper,
  resPx,
  resText,
  Typography,
  useThemedStyleAdapter,
  type TallimoTheme,
} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {getSeparators} from '@/modules/core/format/getSeparators';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';

interface QuantityInputProps {
  quantity: number;
  onChangeQuantity: (quantity: number) => void;
  /** Takes the place of what the stepper makes of its minus button. */
  onSubtract?: () => void;
}

const SMALLEST_QUANTITY = 0.1;

/** How many there are of a line. To take the line away there is a button of its own. */
export function QuantityInput({quantity, onChangeQuantity, onSubtract}: QuantityInputProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.confirmSelectedProducts'});
  const {country} = useStoreCountry();
  const [isFocused, setIsFocused] = useState(false);
  const {style} = useThemedStyleAdapter(createStyles, {isFocused});
  const [raisedCount, setRaisedCount] = useState(0);

  const changeQuantity = (changed: number) => {
    if (changed === quantity) return;
    const isTooSmall = !(changed >= SMALLEST_QUANTITY);
    // The field has to write the quantity anew, also where that is what it was before.
    if (isTooSmall) setRaisedCount(raisedCount + 1);
    onChangeQuantity(isTooSmall ? SMALLEST_QUANTITY : changed);
  };

  return (
    <View>
      <View style={style.label}>
        <Typography variant="s" fontWeight="800">
          {t('quantityInputLabel')}
        </Typography>
        <Typography variant="s" fontWeight="700" textStyle={style.mark}>
          *
        </Typography>
      </View>
      <Stepper
        // More decimals than these are shown only to who is typing them.
        defaultValue={isFocused ? quantity : roundMoney(quantity)}
        decimalMark={getSeparators(country.locale).decimal}
        minValue={SMALLEST_QUANTITY}
        itemReferenceId={raisedCount}
        useDecimals
        trashIcon
        handleChangeQuantity
        onChangeQuantity={changeQuantity}
        onTypeQuantity={(typed) => typed >= SMALLEST_QUANTITY && changeQuantity(typed)}
        onSubstractButton={onSubtract}
        handleOnFocus={setIsFocused}
        maxLength={13}
        keyboardType="decimal-pad"
        inputMode="decimal"
        returnKeyType="done"
        customContainerStyle={style.box}
        customInputStyle={style.number}
      />
    </View>
  );
}

function createStyles({colors, corners, spacing, isFocused}: TallimoTheme & {isFocused: boolean}) {
  const {gray_500, gray_900} = colors.neutrals;

  return StyleSheet.create({
    label: {flexDirection: 'row', gap: spacing.xxxs, marginBottom: spacing.xxxs},
    mark: {color: colors.semantic.danger.danger_500},
    box: {
      width: resPx(150),
      // As high as the field beside it.
      height: resPx(48),
      borderWidth: 2,
      borderRadius: corners.l,
      borderColor: isFocused ? gray_900 : gray_500,
    },
    number: {fontFamily: FontTypes.Bold, fontSize: resText(16)},
  });
}
