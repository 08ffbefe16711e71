import {DefaultTheme, NavigationContainer} from '@react-navigation/native';
import {colors} from 'native-ui-kit/theme/colors';
import {useEffect, useLayoutEffect, type ReactNode} from 'react';
import {Platform} from 'react-native';
import {crashReporter} from '@/platform/crashReporter';
import {closeModalsByBack} from '../navigation/closeModalsByBack';
import {isNavigationReadyRef, navigationRef} from '../navigation/navigationRef';
import {useKeptFocus} from './focus/useKeptFocus';
import {generalRoutes} from './links/generalRoutes';
import {openLink} from './links/openLink';
import {SecondPressGuard} from './SecondPressGuard';
import {useBrowserHistory} from './useBrowserHistory';

/** Pages have their surface before their content is there. */
const theme = {...DefaultTheme, colors: {...DefaultTheme.colors, background: colors.neutrals.gray_100}};

export function NavigationApp({children}: {children: ReactNode}) {
  const isHistoryFollowed = useBrowserHistory();

  // In a browser the container asks for no link but the address bar, which it clears.
  useLayoutEffect(() => {
    if (Platform.OS === 'web') void generalRoutes.getInitialURL().then((link) => link && openLink(link));
  }, []);

  useEffect(() => (Platform.OS === 'web' ? generalRoutes.subscribe(openLink) : undefined), []);

  useEffect(closeModalsByBack, []);
  useKeptFocus();

  const handleReady = () => {
    crashReporter.registerNavigationContainer(navigationRef);
    isNavigationReadyRef.current = true;
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      linking={{...generalRoutes, enabled: isHistoryFollowed}}
      documentTitle={{enabled: false}}
      // Pages above the tabs open a tab by its name.
      navigationInChildEnabled
      onReady={handleReady}
    >
      <SecondPressGuard>{children}</SecondPressGuard>
    </NavigationContainer>
  );
}
