/*
 * Lays out one line of a card: an optional icon, then a name, then a value pushed to the right
 * edge. An empty title or value is left out altogether, so a row can also carry just one of the
 * two.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import type {DetailRowProps} from './summaries/types';

/** A fact or an amount with its name in front. */
export function DetailRow({Icon, title, value, titleProps, valueProps, containerStyle}: DetailRowProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  // The caller's props are spread after the defaults and win over them. A `textStyle` in
  // `valueProps` replaces `style.value` whole, and the right alignment goes with it.
  return (
    <View style={[style.row, containerStyle]}>
      {Icon && <Icon width={resPx(16)} height={resPx(16)} fill={style.icon.color} testID="icon" />}
      {title !== '' && (
        <Typography variant="s" {...titleProps}>
          {title}
        </Typography>
      )}
      {value !== '' && (
        <Typography variant="s" fontWeight="800" numberOfLines={3} textStyle={style.value} {...valueProps}>
          {value}
        </Typography>
      )}
    </View>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
    icon: {color: colors.neutrals.gray_700},
    // Or a browser makes room for the longest word.
    value: {flex: 1, minWidth: 0, textAlign: 'right'},
  });
