import {useEffect, useState} from 'react';
import {Animated} from 'react-native';

/**
 * An animated value from 0 to 1 that moves on with each task that settles, whether it succeeds or fails.
 * Nobody waits for the animation: the app opens as soon as the tasks are done.
 */
export function usePromisesProgress() {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => () => progress.stopAnimation(), [progress]);

  function startLoading<Tasks extends readonly unknown[]>(tasks: readonly [...Tasks]) {
    let settled = 0;
    const advance = () => {
      settled += 1;
      Animated.timing(progress, {toValue: settled / tasks.length, duration: 150, useNativeDriver: false}).start();
    };

    return Promise.all(tasks.map((task) => Promise.resolve(task).finally(advance))) as Promise<{
      -readonly [Index in keyof Tasks]: Awaited<Tasks[Index]>;
    }>;
  }

  return [progress, startLoading] as const;
}
