import {useIsFocused} from '@react-navigation/native';
import {useEffect, useState, type DependencyList} from 'react';

interface Observable<Value> {
  subscribe(next: (value: Value) => void): {unsubscribe(): void};
}

/** The latest value of a stream, which a screen below others gets once it is on top again. */
export function useObservable<Value>(
  stream: Observable<Value>,
  initialValue: Value,
  dependencies: DependencyList = [],
) {
  const isFocused = useIsFocused();
  const [latest, setLatest] = useState({value: initialValue});
  const [shown, setShown] = useState(latest);

  useEffect(() => {
    const subscription = stream.subscribe((value) => setLatest({value}));
    return () => subscription.unsubscribe();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller says when to subscribe again
  }, dependencies);

  if (isFocused && shown !== latest) setShown(latest);
  return shown.value;
}
