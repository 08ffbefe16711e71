/*
 * Puts a translated heading above a wrapping row and leaves the cards themselves to the caller.
 */
import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';

interface QuickAccessProps {
  children?: ReactNode;
  /**
   * Comes after the section's own style, so it wins where both set the same thing.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** The row of cards for what a store does most. */
export function QuickAccess({children, containerStyle}: QuickAccessProps) {
  const {home} = useLanguageContext();
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={[style.section, containerStyle]}>
      <Typography role="heading" variant="l" fontWeight="800">
        {home.quickAccess.title}
      </Typography>
      <View style={style.row}>{children}</View>
    </View>
  );
}

/**
 * Cards that no longer fit move to the next row, with the same gap between rows as between cards.
 */
const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    section: {gap: spacing.s, paddingHorizontal: spacing.m},
    row: {flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs},
  });
