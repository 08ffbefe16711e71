import {useEffect, useState, type ComponentType, type ReactNode} from 'react';
import {LoadingSpinner} from '../design/states/LoadingSpinner';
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
    const [hasFailed, setHasFailed] = useState(false);

    useEffect(() => {
      if (Screen || hasFailed) return;
      preload().then(
        (component) => setScreen(() => component),
        () => setHasFailed(true),
      );
    }, [Screen, hasFailed]);

    if (hasFailed) return <ScreenError onRetry={() => setHasFailed(false)} />;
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
