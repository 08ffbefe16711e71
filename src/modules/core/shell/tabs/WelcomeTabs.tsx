import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import type {NavigationState} from '@react-navigation/native';
import {resPx, useTheme, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Platform, StyleSheet, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {UnopenedAlertContextProvider} from '@/modules/Alerts/UnopenedAlertContext';
import {isIOS} from '@/modules/core/config/platforms';
import {GlobalHeader} from '@/modules/core/design/topBar/GlobalHeader';
import {crashReporter} from '@/platform/crashReporter';
import {useModalManager} from '../notices/useModalManager';
import {useUpdateMessageToken} from '../notices/useUpdateMessageToken';
import type {TabParamList} from '../routes/RootParamList';
import {useLikelyScreens} from '../useLikelyScreens';
import {CustomBottomTabBar} from './CustomBottomTabBar';
import {ScreenOptions, useMainTabs, type TabOptions} from './mainTabs';
import {TabBarLabel} from './TabBarLabel';
import {useChangeTabEvent} from './useChangeTabEvent';

const Tab = createBottomTabNavigator<TabParamList>();

const isOpen = ({key}: {key: string}, {routes, index}: NavigationState<TabParamList>) => routes[index]?.key === key;

/** Browsers keep the other tabs below the open one, where the tab key would reach them. */
const hidden = Platform.OS === 'web' && ({visibility: 'hidden'} as ViewStyle);

function Tabs() {
  useChangeTabEvent();
  useModalManager();
  useUpdateMessageToken();
  useLikelyScreens();
  const tabs = useMainTabs();
  const {colors} = useTheme().theme;
  const {bottom} = useSafeAreaInsets();
  const {style} = useThemedStyleAdapter(styles, {bottom});

  return (
    <UnopenedAlertContextProvider>
      <Tab.Navigator
        detachInactiveScreens
        tabBar={(props) => <CustomBottomTabBar {...props} />}
        screenOptions={({route, navigation}) => ({
          headerShown: true,
          header: ({options}) => <GlobalHeader {...(options as TabOptions).globalHeaderProps} />,
          tabBarIcon: ({color, focused}) => (
            <ScreenOptions routeName={route.name} color={String(color)} selected={focused} />
          ),
          tabBarLabel: TabBarLabel,
          tabBarLabelPosition: 'below-icon',
          tabBarAllowFontScaling: false,
          tabBarInactiveTintColor: colors.neutrals.gray_600,
          tabBarActiveTintColor: colors.neutrals.gray_900,
          tabBarHideOnKeyboard: true,
          sceneStyle: [style.scene, !isOpen(route, navigation.getState()) && hidden],
          tabBarStyle: style.tabBar,
          tabBarIconStyle: style.tabBarIcon,
        })}
      >
        {tabs.map(({name, component, options}) => (
          <Tab.Screen key={name} name={name} component={component} options={options as TabOptions} />
        ))}
      </Tab.Navigator>
    </UnopenedAlertContextProvider>
  );
}

export const WelcomeTabs = crashReporter.profile(Tabs, 'WelcomeTabs');

const styles = ({colors, corners, spacing, bottom}: TallimoTheme & {bottom: number}) =>
  StyleSheet.create({
    scene: {backgroundColor: colors.neutrals.white},
    tabBar: {
      // Android's navigation bar comes in two heights; 92 has room for that of an iPhone.
      height: isIOS ? resPx(92) : resPx(64) + bottom,
      backgroundColor: colors.neutrals.white,
      borderTopWidth: 0,
      boxShadow: '0 -2px 12px rgba(26, 39, 50, 0.08)',
      borderTopLeftRadius: corners.xxl,
      borderTopRightRadius: corners.xxl,
      paddingHorizontal: spacing.xs,
      paddingTop: spacing.xxxs,
    },
    tabBarIcon: {paddingBottom: spacing.xxs},
  });
