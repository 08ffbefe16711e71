import {NavigationContext} from '@react-navigation/native';
import {useContext, useRef, useState} from 'react';

/**
 * Lets one press through at a time: the next one counts when all that belongs to the first has ended and, if that has
 * left the screen, when the screen is back.
 */
export function useOnePress() {
  const navigation = useContext(NavigationContext);
  const isRunning = useRef(false);
  const [isBusy, setIsBusy] = useState(false);

  const change = (isNowRunning: boolean) => {
    isRunning.current = isNowRunning;
    setIsBusy(isNowRunning);
  };

  const onePress = async <Result>(work: () => Promise<Result>) => {
    if (isRunning.current) return undefined;
    const wasInFront = navigation?.isFocused();
    change(true);
    try {
      return await work();
    } finally {
      if (!wasInFront || navigation?.isFocused()) {
        change(false);
      } else {
        const stopListening = navigation!.addListener('focus', () => {
          stopListening();
          change(false);
        });
      }
    }
  };

  return {onePress, isBusy};
}
