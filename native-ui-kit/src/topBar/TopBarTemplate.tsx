/*
 * Places a left slot, the children, an inner right slot and a right slot in one row, in that
 * order. A slot's margin sits on a wrapper that is drawn only for a truthy node, so a caller can
 * pass `false` without leaving a gap.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';

interface TopBarTemplateProps {
  IconLeft?: ReactNode;
  IconRight?: ReactNode;
  IconInnerRight?: ReactNode;
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

export function TopBarTemplate({IconLeft, IconRight, IconInnerRight, children, containerStyle}: TopBarTemplateProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={[style.bar, containerStyle]}>
      {IconLeft && <View style={style.left}>{IconLeft}</View>}
      {children}
      {IconInnerRight && <View style={style.right}>{IconInnerRight}</View>}
      {IconRight && <View style={style.right}>{IconRight}</View>}
    </View>
  );
}

/**
 * The margins face the middle of the bar, and the outer edges get their room from the bar's own
 * padding. `containerStyle` comes after `bar`, so it can override any of this.
 */
function createStyles({colors, spacing}: TallimoTheme) {
  return StyleSheet.create({
    bar: {
      width: '100%',
      height: resPx(56),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: resPx(spacing.xs),
      paddingHorizontal: resPx(spacing.m),
      backgroundColor: colors.primary.primary_400,
    },
    left: {marginRight: resPx(spacing.s)},
    right: {marginLeft: resPx(spacing.xs)},
  });
}
