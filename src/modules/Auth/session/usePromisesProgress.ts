import {useState} from 'react';
import {Animated} from 'react-native';

// Short, since the app opens only when the bar has arrived.
const STEP = {duration: 150, useNativeDriver: false};

/** An animated value from 0 to 1 that moves on with each task that settles, whether it succeeds or fails. */
export function usePromisesProgress() {
  const [progress] = useState(() => new Animated.Value(0));

  const moveTo = (toValue: number) =>
    new Promise<void>((resolve) => {
      Animated.timing(progress, {toValue, ...STEP}).start(() => resolve());
    });

  function startLoading<Tasks extends readonly unknown[]>(tasks: readonly [...Tasks]) {
    let settled = 0;
    const advance = () => moveTo(++settled / tasks.length);

    return Promise.all(tasks.map((task) => Promise.resolve(task).finally(advance))) as Promise<{
      -readonly [Index in keyof Tasks]: Awaited<Tasks[Index]>;
    }>;
  }

  return [progress, startLoading] as const;
}
