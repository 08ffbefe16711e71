/*
 * Draws one line of small bold text on a rounded, coloured ground, with an icon before it when one
 * is given. The variant goes into createStyles together with the theme and picks the colours
 * there. The icon's colour comes back through the style sheet too, since AppIcon takes it as a
 * prop and not as a style.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import type {AppIconName} from '@/modules/core/design/icons/Icons';

type ChipVariant = 'success' | 'warning' | 'danger' | 'info' | 'neutral' | 'yellow';

interface ChipProps {
  text: string;
  variant?: ChipVariant;
  icon?: AppIconName;
  testID?: string;
}

/** A short mark on a card or a row. */
export function Chip({text, variant = 'neutral', icon, testID = 'chip'}: ChipProps) {
  const {style} = useThemedStyleAdapter(createStyles, {variant});

  return (
    // In a column this takes the whole width, and the chip still hugs its text.
    <View style={style.place}>
      <View style={style.chip} testID={testID}>
        {icon && <AppIcon name={icon} size={resPx(12)} color={style.icon.color} testID={`${testID}-icon`} />}
        <Typography variant="xs" fontWeight="800" numberOfLines={1} textStyle={style.text}>
          {text}
        </Typography>
      </View>
    </View>
  );
}

function createStyles({colors, corners, spacing, variant}: TallimoTheme & {variant: ChipVariant}) {
  const {neutrals, primary, semantic} = colors;
  const {success, warning, danger, info} = semantic;
  // The Record type makes the compiler ask for a row here when ChipVariant gains a name. The three
  // entries of a row are told apart by their order alone, so a swapped pair would still compile.
  // For 'neutral' the text is gray_700 and the icon the lighter gray_600.
  const looks: Record<ChipVariant, [background: string, text: string, icon: string]> = {
    success: [success.success_100, success.success_900, success.success_900],
    warning: [warning.warning_100, warning.warning_900, warning.warning_900],
    danger: [danger.danger_100, danger.danger_900, danger.danger_900],
    info: [info.info_100, info.info_900, info.info_900],
    neutral: [neutrals.gray_100, neutrals.gray_700, neutrals.gray_600],
    yellow: [primary.primary_100, neutrals.gray_900, neutrals.gray_900],
  };
  const [background, text, icon] = looks[variant];

  // Both the chip and its text may shrink, so that a long text is cut at the end of its one line
  // and doesn't push the chip past the row.
  return StyleSheet.create({
    place: {flexDirection: 'row'},
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      flexShrink: 1,
      gap: spacing.xxxs,
      paddingHorizontal: spacing.xs,
      paddingVertical: resPx(2),
      borderRadius: corners.l,
      backgroundColor: background,
    },
    text: {flexShrink: 1, color: text},
    icon: {color: icon},
  });
}
