/*
 * Builds the header options for the wallet's stack routes from the theme. One helper holds what
 * the routes have in common, and each exported set picks a background and, where needed, shifts
 * the title and the side areas.
 */
import type {StackNavigationOptions} from '@react-navigation/stack';
import {FontTypes, themes} from 'native-ui-kit';

const {colors, spacing, typographies} = themes.tallimoTheme;

export const WalletColors = {wallet_value_prop: '#FFF1C2'};

const withBackground = (backgroundColor: string): StackNavigationOptions => ({
  headerShown: true,
  gestureEnabled: true,
  gestureDirection: 'horizontal',
  headerTitleAlign: 'center',
  headerShadowVisible: false,
  headerStyle: {backgroundColor},
  headerTitleStyle: {fontFamily: FontTypes.Bold, fontSize: typographies.l.fontSize},
});

/**
 * Shared by the title and both sides, so that all three move down together; a change to one alone
 * would put the arrow and title out of line.
 */
const areaStyle = {marginTop: spacing.s};

/** For a page below the app's yellow bar. */
export const COMMON_ROUTE_OPTIONS: StackNavigationOptions = {
  ...withBackground(colors.primary.primary_500),
  headerTitleContainerStyle: areaStyle,
  headerLeftContainerStyle: areaStyle,
  headerRightContainerStyle: areaStyle,
};

const closeAreaStyle = {marginTop: spacing.xxs};

/** For a page that begins right below the bar. */
export const NO_CONTENT_HOLDER_ROUTE_OPTIONS: StackNavigationOptions = {
  ...withBackground(colors.primary.primary_500),
  headerTitleContainerStyle: {...closeAreaStyle, paddingTop: spacing.xxxs},
  headerLeftContainerStyle: closeAreaStyle,
  headerRightContainerStyle: closeAreaStyle,
};

/**
 * Sets no container styles, so title and buttons keep the places the stack gives them.
 */
export const VALUE_PROP_ROUTE_OPTIONS = withBackground(WalletColors.wallet_value_prop);
