import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef, useState} from 'react';

/** Another value each time the screen comes back to the front, for what is to be loaded again then. */
export function useReturnKey() {
  const [key, setKey] = useState({});
  const wasInFront = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (wasInFront.current) setKey({});
      wasInFront.current = true;
    }, []),
  );

  return key;
}
