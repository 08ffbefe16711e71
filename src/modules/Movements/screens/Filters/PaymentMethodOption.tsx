/*
 * Draws one payment method as a pill that acts as a checkbox. It keeps no state: the parent says
 * whether it is active, and a press asks the parent to change that.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pressable, StyleSheet} from 'react-native';

interface PaymentMethodOptionProps {
  name: string;
  isActive: boolean;
  disabled: boolean;
  onPress: () => void;
}

export function PaymentMethodOption({name, isActive, disabled, onPress}: PaymentMethodOptionProps) {
  const {style} = useThemedStyleAdapter(createStyles, {isActive, disabled});

  return (
    <Pressable role="checkbox" aria-checked={isActive} disabled={disabled} onPress={onPress} style={style.chip}>
      <Typography variant="s" fontWeight={isActive ? '800' : '400'} numberOfLines={1} textStyle={style.name}>
        {name}
      </Typography>
    </Pressable>
  );
}

/**
 * The border is 2 wide in every state, so choosing a chip doesn't change its size. The radius of
 * 18 is half the height of 36, which rounds the ends fully.
 */
function createStyles({colors, spacing, isActive, disabled}: TallimoTheme & {isActive: boolean; disabled: boolean}) {
  const {white, gray_200, gray_300, gray_500, gray_600, gray_900} = colors.neutrals;
  const {primary_500} = colors.primary;
  // Each pair is fill, then border. Being active wins over being disabled: an active chip keeps
  // primary_500 and a dark name even offline, while a disabled resting one turns gray_200,
  // gray_300 and gray_600.
  const resting = disabled ? [gray_200, gray_300] : [white, gray_500];
  const [fill, border] = isActive ? [primary_500, primary_500] : resting;

  return StyleSheet.create({
    chip: {
      height: resPx(36),
      maxWidth: resPx(320),
      justifyContent: 'center',
      paddingHorizontal: spacing.m,
      borderWidth: 2,
      borderRadius: resPx(18),
      borderColor: border,
      backgroundColor: fill,
    },
    name: {color: disabled && !isActive ? gray_600 : gray_900},
  });
}
