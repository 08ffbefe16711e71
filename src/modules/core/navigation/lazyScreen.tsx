import {useEffect, useEffectEvent, useRef, useState, type ComponentType, type ReactNode} from 'react';
import {updates} from '@/platform/updates';
import {useInternetConnection} from '../connectivity/SyncContext';
import {LoadingSpinner} from '../design/states/LoadingSpinner';
import {restartApp} from './restartApp';
import {ScreenBoundary, ScreenError} from './ScreenBoundary';

/**
 * A screen whose code loads when it is first opened: `lazyScreen(() => import('./screens/Stats'), 'Stats')`.
 * React's own `lazy` would hold every screen back for a third of a second, and has no second try.
 */
export function lazyScreen<Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
  fallback: ReactNode = <LoadingSpinner />,
) {
  let loaded: ComponentType<Props> | undefined;

  const preload = async () => {
    loaded = (await load())[name];
    return loaded;
  };

  function LazyScreen(props: Props) {
    const [Screen, setScreen] = useState(() => loaded);
    const {isConnected} = useInternetConnection();
    const [failure, setFailure] = useState<{wasOffline: boolean}>();
    const isSecondTry = useRef(false);
    // It loads by itself once the connection is back.
    const hasFailed = failure !== undefined && !(failure.wasOffline && isConnected);

    const handleFailure = useEffectEvent((needsRestart: boolean) => {
      setFailure({wasOffline: !isConnected});
      if (needsRestart && isConnected) restartApp();
    });

    useEffect(() => {
      if (Screen || hasFailed) return;
      let isOpen = true;
      preload().then(
        (component) => setScreen(() => component),
        async (error) => {
          const needsRestart = isSecondTry.current && !(await updates.canStillArrive(error));
          if (isOpen) handleFailure(needsRestart);
        },
      );
      return () => {
        isOpen = false;
      };
    }, [Screen, hasFailed]);

    const tryAgain = () => {
      isSecondTry.current = true;
      setFailure(undefined);
    };

    if (hasFailed) return <ScreenError isOffline={failure.wasOffline} onRetry={tryAgain} />;
    if (!Screen) return fallback;
    return (
      <ScreenBoundary name={name}>
        <Screen {...props} />
      </ScreenBoundary>
    );
  }

  LazyScreen.displayName = name;
  LazyScreen.preload = preload;
  return LazyScreen;
}
