/*
 * Lays an icon and a bold title side by side, centered on one line, with the gap taken from the
 * theme. It holds no content below the title and gives it no heading role, and `iconColor` may be
 * left out.
 */
import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import type {AppIconName} from '@/modules/core/design/icons/Icons';

interface SectionTitleProps {
  icon: AppIconName;
  iconColor?: string;
  title: string;
}

export function SectionTitle({icon, iconColor, title}: SectionTitleProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.row}>
      <AppIcon name={icon} color={iconColor} />
      <Typography fontWeight="800">{title}</Typography>
    </View>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs}});
