import {lazy, Suspense, type ComponentType, type ReactNode} from 'react';
import {ActivityIndicator, StyleSheet} from 'react-native';

/** A screen whose code loads when it is first opened: `lazyScreen(() => import('./screens/Stats'), 'Stats')`. */
export function lazyScreen<Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
  fallback: ReactNode = <ActivityIndicator style={styles.fallback} />,
) {
  const Screen = lazy(async () => ({default: (await load())[name]})) as unknown as ComponentType<Props>;

  function LazyScreen(props: Props) {
    return (
      <Suspense fallback={fallback}>
        <Screen {...props} />
      </Suspense>
    );
  }

  LazyScreen.displayName = name;
  return LazyScreen;
}

const styles = StyleSheet.create({fallback: {flex: 1}});
