/*
 * Stacks an icon and a bold title over whatever content it is given, with even gaps from the
 * theme. The title has the heading role, so screen readers can announce it as one.
 */
import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import type {AppIconName} from '@/modules/core/design/icons/Icons';

interface SectionProps {
  icon: AppIconName;
  /**
   * Left out, it reaches `AppIcon` as undefined, so the icon's own handling of a missing color
   * applies.
   */
  iconColor?: string;
  title: string;
  children: ReactNode;
}

export function Section({icon, iconColor, title, children}: SectionProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.section}>
      <View style={style.header}>
        <AppIcon name={icon} color={iconColor} />
        <Typography role="heading" fontWeight="800">
          {title}
        </Typography>
      </View>
      {children}
    </View>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    section: {gap: spacing.s},
    header: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
  });
