import {useNavigation} from '@react-navigation/native';
import {useEffect, useState} from 'react';

const DOUBLE_PRESS_MS = 500;

/** Whether a press is for this step; a second one on the button of the step before would answer it unseen. */
export function useIsPressMeant() {
  const navigation = useNavigation();
  const [isMeant, setIsMeant] = useState(() => navigation.getState()?.index === 0);

  useEffect(() => {
    const timer = setTimeout(() => setIsMeant(true), DOUBLE_PRESS_MS);
    return () => clearTimeout(timer);
  }, []);

  return isMeant;
}
