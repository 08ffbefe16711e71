import {useEffect} from 'react';
import {appAnalytics} from '@/platform/appAnalytics';
import {appState} from '@/platform/appState';

/** Tells app analytics when the app comes to the front and leaves it. */
export function useAppState() {
  useEffect(
    () =>
      appState.addListener((activity) => {
        if (activity === 'active') appAnalytics.logEvent('app_open');
        else appAnalytics.logEvent('app_close', {state: activity});
      }),
    [],
  );
}
