/*
 * Gives the library's top tab bar the wallet's look. Sizes are worked out from the window, turned
 * into screen options and merged into a copy of each descriptor, which the bar then reads as if
 * the screens had set them.
 */
import {
  MaterialTopTabBar,
  type MaterialTopTabBarProps,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import {FontTypes, resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {MAX_COLUMN_WIDTH} from 'native-ui-kit/theme/sizes';
import {StyleSheet, useWindowDimensions} from 'react-native';

interface TabNavigatorProps extends MaterialTopTabBarProps {
  /**
   * Divides the bar's width, so it must be above zero and match the number of routes for the tabs
   * to fill the bar.
   */
  TOTAL_TABS: number;
}

/** The bar of a navigator with tabs at the top. */
export function TabNavigator({TOTAL_TABS, descriptors, ...barProps}: TabNavigatorProps) {
  const {width} = useWindowDimensions();
  const {style} = useThemedStyleAdapter(stylesTabNavigator, {TOTAL_TABS, pageWidth: Math.min(width, MAX_COLUMN_WIDTH)});
  // Stands after the hooks because they have to run in the same order on each render.
  if (!barProps.state?.routes || !descriptors) return null;

  const look: MaterialTopTabNavigationOptions = {
    tabBarStyle: style.bar,
    tabBarItemStyle: style.tab,
    tabBarIndicatorStyle: style.indicator,
    tabBarLabelStyle: style.label,
    tabBarInactiveTintColor: style.inactiveLabel.color,
    tabBarPressColor: 'transparent',
    tabBarAllowFontScaling: false,
  };
  // The look is spread last, so it beats a screen's own options. New objects are made because the
  // descriptors belong to the navigator.
  const dressedDescriptors = Object.fromEntries(
    Object.entries(descriptors).map(([key, descriptor]) => [
      key,
      {...descriptor, options: {...descriptor.options, ...look}},
    ]),
  );

  return <MaterialTopTabBar {...barProps} descriptors={dressedDescriptors} />;
}

function stylesTabNavigator({
  colors,
  spacing,
  typographies,
  TOTAL_TABS,
  pageWidth,
}: TallimoTheme & {TOTAL_TABS: number; pageWidth: number}) {
  const {secondary_400, secondary_700} = colors.secondary;

  // The width leaves out spacing.m on both sides: were that 16, a page of 392 with 3 tabs would
  // give (392 - 32) / 3 = 120 each.
  return StyleSheet.create({
    bar: {backgroundColor: 'transparent'},
    tab: {minHeight: 'auto', paddingVertical: spacing.xs, width: (pageWidth - 2 * spacing.m) / TOTAL_TABS},
    indicator: {
      height: resPx(4),
      borderTopLeftRadius: resPx(2),
      borderTopRightRadius: resPx(2),
      backgroundColor: secondary_700,
    },
    label: {...typographies.s, textTransform: 'none', paddingVertical: spacing.xxxs, fontFamily: FontTypes.Bold},
    inactiveLabel: {color: secondary_400},
  });
}
