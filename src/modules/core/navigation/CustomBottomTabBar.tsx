import {BottomTabBar, type BottomTabBarProps} from '@react-navigation/bottom-tabs';
import {useEffect} from 'react';
import {appAnalytics} from '@/platform/appAnalytics';

/** The tab that is open. */
export function getCurrentRoute({state}: Pick<BottomTabBarProps, 'state'>) {
  const {name = 'untitled', params} = state.routes[state.index] ?? {};
  return {name, params};
}

export function CustomBottomTabBar(props: BottomTabBarProps) {
  const {name} = getCurrentRoute(props);

  useEffect(() => appAnalytics.logScreenView({name, className: name}));

  return <BottomTabBar {...props} />;
}
