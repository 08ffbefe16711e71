import {useState} from 'react';
import {StyleSheet, TouchableHighlight, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {Icon, type IconName} from '../icons/Icon';
import {TouchArea} from '../layout/TouchArea';
import {colors as palette} from '../theme/colors';
import type {TallimoTheme} from '../theme/theme';
import {NEARBY_PRESS} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {getSpokenLabel} from '../typography/spokenLabels';
import type {FontTypes} from '../typography/tables';
import {Input, type InputProps} from './Input';
import {readTyped, stepQuantity, writeQuantity} from './quantity';

interface QuantityInputProps extends Omit<InputProps, 'defaultValue' | 'onFocus' | 'onBlur' | 'fontFamily'> {
  defaultValue?: number;
  minValue?: number;
  /** The step of the plus and minus buttons. */
  countStart?: number;
  size?: 'l' | 's';
  trashIcon?: boolean;
  useDecimals?: boolean;
  /** What is written before the decimals. Typed, a point and a comma are the same. */
  decimalMark?: string;
  disableQuantity?: boolean;
  stopCounter?: boolean;
  /** Steps report through `onChangeQuantity` too, not only leaving the field. */
  handleChangeQuantity?: boolean;
  /** A change starts the quantity anew. */
  itemReferenceId?: unknown;
  backgroundInput?: string;
  customContainerStyle?: StyleProp<ViewStyle>;
  customTouchableStyle?: StyleProp<ViewStyle>;
  customNumberInputStyle?: StyleProp<ViewStyle>;
  customInputStyle?: StyleProp<TextStyle>;
  onChangeQuantity?: (quantity: number) => void;
  /** Gets the quantity at each key; an empty field is 0. */
  onTypeQuantity?: (quantity: number) => void;
  onAddButton?: () => void;
  onSubstractButton?: () => void;
  onDelete?: () => void;
  /** Says whether the quantity is above `minValue`. */
  onFocus?: (isAboveMinimum: boolean) => void;
  onBlur?: (hasLeft: boolean) => void;
  handleOnFocus?: (isFocused: boolean) => void;
  /** Has no effect. */
  fontFamily?: `${FontTypes}`;
}

export function QuantityInput({
  defaultValue = 0,
  minValue = 0,
  countStart = 1,
  size = 'l',
  trashIcon = false,
  useDecimals = false,
  decimalMark = '.',
  disableQuantity = false,
  stopCounter = false,
  handleChangeQuantity = false,
  maxLength = 3,
  itemReferenceId,
  backgroundInput = palette.neutrals.gray_200,
  customContainerStyle,
  customTouchableStyle,
  customNumberInputStyle,
  customInputStyle,
  onChangeQuantity,
  onTypeQuantity,
  onAddButton,
  onSubstractButton,
  onDelete,
  onFocus,
  onBlur,
  handleOnFocus,
  fontFamily: _fontFamily,
  ...fieldProps
}: QuantityInputProps) {
  const {style} = useThemedStyleAdapter(handleStyle, {size});
  const [text, setText] = useQuantityText(defaultValue > minValue ? defaultValue : minValue, itemReferenceId);
  const [isFocused, setIsFocused] = useState(false);
  const quantity = Number(text);

  const isDeleting = useDecimals ? quantity <= 1 : quantity <= minValue && Boolean(onDelete);
  const isAtEnd = !useDecimals && (quantity < minValue || quantity === 0) && !onDelete;
  const isLocked = quantity <= 0 && !isFocused && !disableQuantity && !onDelete;
  const glyphColor = isFocused || disableQuantity ? palette.neutrals.gray_600 : palette.neutrals.gray_800;

  const reportThreshold = (value: number) => onFocus?.(value !== 0 && value > minValue);

  const step = (by: number) => {
    const next = stepQuantity(quantity, by, trashIcon ? 1 : 0);
    setText(writeQuantity(next));
    if (handleChangeQuantity) onChangeQuantity?.(next);
    reportThreshold(next);
  };

  const pressMinus = () => {
    if (isDeleting) {
      onDelete?.();
      return;
    }
    step(-countStart);
    onSubstractButton?.();
  };

  const pressPlus = () => {
    if (!stopCounter) step(countStart);
    onAddButton?.();
  };

  const type = (typed: string) => {
    const cleaned = readTyped(typed);
    if (cleaned !== undefined) {
      setText(cleaned);
      onTypeQuantity?.(Number(cleaned));
    }
    reportThreshold(cleaned === undefined ? NaN : Number(typed));
  };

  const focus = () => {
    setIsFocused(true);
    handleOnFocus?.(true);
  };

  const blur = () => {
    onFocus?.(false);
    onBlur?.(true);
    setIsFocused(false);
    handleOnFocus?.(false);
    onChangeQuantity?.(quantity);
  };

  const renderButton = (button: {
    name: IconName;
    label: string;
    color: string;
    disabled: boolean;
    onPress: () => void;
    testID: string;
  }) => (
    <TouchableHighlight
      accessibilityRole="button"
      aria-label={button.label}
      underlayColor={backgroundInput}
      hitSlop={NEARBY_PRESS}
      disabled={button.disabled}
      onPress={button.onPress}
      style={[style.button, customTouchableStyle]}
      testID={button.testID}
    >
      <View>
        <TouchArea />
        <Icon name={button.name} color={button.color} width={GLYPH[size]} height={GLYPH[size]} />
      </View>
    </TouchableHighlight>
  );

  const showsTrash = isDeleting && !trashIcon;
  return (
    <View style={[style.box, customContainerStyle]} testID="container-quantity-input">
      {renderButton({
        name: showsTrash ? 'TrashCanIcon' : 'MinusQuantityInput',
        label: getSpokenLabel(showsTrash ? 'remove' : 'lower'),
        color: isLocked && !trashIcon ? palette.neutrals.gray_500 : glyphColor,
        disabled: isAtEnd || isLocked || disableQuantity,
        onPress: pressMinus,
        testID: 'button-subtract',
      })}
      <Input
        variant="normal"
        accessibilityLabel={getSpokenLabel('quantity')}
        value={text.replace('.', decimalMark)}
        onChangeText={type}
        onFocus={focus}
        onBlur={blur}
        clearTextOnFocus={false}
        keyboardType="number-pad"
        maxLength={maxLength}
        disabled={disableQuantity}
        containerStyle={[style.field, customNumberInputStyle]}
        customWrapperStyles={style.fieldRow}
        inputStyle={[style.text, customInputStyle]}
        testID="input-value"
        {...fieldProps}
      />
      {renderButton({
        name: 'AddQuantityInput',
        label: getSpokenLabel('raise'),
        color: glyphColor,
        disabled: disableQuantity,
        onPress: pressPlus,
        testID: 'button-add',
      })}
    </View>
  );
}

const GLYPH = {l: 20, s: 18};

/** What the field shows; it starts anew for another item or another starting quantity. */
function useQuantityText(start: number, itemReferenceId: unknown) {
  const [text, setText] = useState(writeQuantity(start));
  const [origin, setOrigin] = useState({start, itemReferenceId});

  if (origin.start !== start || origin.itemReferenceId !== itemReferenceId) {
    setOrigin({start, itemReferenceId});
    // A caller that takes over each key gives back 2 for "2.", and the point must stay for the next digit.
    if (Number(text) !== start || origin.itemReferenceId !== itemReferenceId) setText(writeQuantity(start));
  }
  return [text, setText] as const;
}

function handleStyle({colors, spacing, corners, typographies, size}: TallimoTheme & {size: 'l' | 's'}) {
  const {white, gray_500} = colors.neutrals;

  return StyleSheet.create({
    box: {
      height: size === 's' ? 36 : 50,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      borderWidth: 0.5,
      borderColor: gray_500,
      borderRadius: corners.s,
      backgroundColor: white,
    },
    button: {
      height: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      padding: spacing.xxs,
    },
    field: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
    fieldRow: {flexShrink: 1},
    text: {
      ...typographies.xs,
      width: '100%',
      paddingHorizontal: 0,
      borderWidth: 0,
      borderRadius: 0,
      textAlign: 'center',
      backgroundColor: 'transparent',
    },
  });
}
