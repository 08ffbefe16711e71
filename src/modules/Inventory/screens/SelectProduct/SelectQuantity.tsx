import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {TouchArea} from 'native-ui-kit/layout/TouchArea';
import {guardSecondHalf} from 'native-ui-kit/overlays/guardLastPress';
import {getSpokenLabel} from 'native-ui-kit/typography/spokenLabels';
import {useEffect, useRef, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {QuantityInput} from '@/modules/Inventory/components/QuantityInput';
import {useFormatQuantity} from '@/modules/core/format/useFormatQuantity';
import {useHeldFocus} from './useHeldFocus';

interface SelectQuantityProps {
  /** The product's, for screen readers. */
  name: string;
  quantity: number;
  /** The first unit, or the combinations to choose from. */
  onPressInitialButton: () => void;
  /** Absent for a product that is counted by its combinations. */
  onChangeQuantity?: (quantity: number) => void;
}

/** How long the stepper stays after the last step. */
const REST_MS = 3000;

/** How many are chosen of a product: a button for the first, then a stepper, which folds into a small basket. */
export function SelectQuantity({name, quantity, onPressInitialButton, onChangeQuantity}: SelectQuantityProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const {formatQuantity} = useFormatQuantity();
  const [isStepping, setIsStepping] = useState(false);
  const rest = useRest(() => setIsStepping(false));
  const chosen = isStepping && onChangeQuantity ? 'stepper' : 'basket';
  const shownControl = quantity === 0 ? 'add' : chosen;
  const frameRef = useHeldFocus(shownControl);

  const renderAdd = () => {
    const addFirst = () => {
      onPressInitialButton();
      setIsStepping(true);
    };
    return (
      <Pressable
        role="button"
        accessibilityLabel={`${getSpokenLabel('add')} ${name}`}
        style={style.add}
        testID="add-quantity-input"
        onPress={addFirst}
      >
        <TouchArea />
        <AppIcon name="addition" size={resPx(22)} />
      </Pressable>
    );
  };

  const renderBasket = () => (
    <Pressable
      role="button"
      accessibilityLabel={`${getSpokenLabel('quantity')} ${formatQuantity(quantity)}`}
      style={style.basket}
      onPress={onChangeQuantity ? () => setIsStepping(true) : onPressInitialButton}
    >
      <TouchArea />
      <AppIcon name="basket" size={resPx(16)} />
      <Typography fontWeight="800">{formatQuantity(quantity)}</Typography>
    </Pressable>
  );

  const renderStepper = () => (
    <QuantityInput
      quantity={quantity}
      onChangeQuantity={(changed) => {
        onChangeQuantity?.(changed);
        rest.begin();
      }}
      handleOnFocus={rest.hold}
      isReportedAtEnd
      useDecimals
      noValidation
      onDelete={() => {
        // The card below would choose it again.
        guardSecondHalf();
        onChangeQuantity?.(0);
      }}
    />
  );

  const controls = {add: renderAdd, basket: renderBasket, stepper: renderStepper};
  return <View ref={frameRef}>{controls[shownControl]()}</View>;
}

function useRest(onRested: () => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isTyping = useRef(false);
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    begin() {
      clearTimeout(timer.current);
      if (!isTyping.current) timer.current = setTimeout(onRested, REST_MS);
    },
    /** Who is typing takes as long as it takes. */
    hold(isFocused: boolean) {
      isTyping.current = isFocused;
      clearTimeout(timer.current);
    },
  };
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    add: {
      width: resPx(40),
      height: resPx(36),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 2,
      borderRadius: corners.m,
      borderColor: colors.neutrals.gray_500,
      backgroundColor: colors.neutrals.white,
    },
    basket: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xxs,
      minWidth: resPx(56),
      height: resPx(36),
      paddingHorizontal: spacing.xs,
      borderRadius: corners.m,
      backgroundColor: colors.primary.primary_500,
    },
  });
