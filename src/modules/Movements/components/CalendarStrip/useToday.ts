import {useFocusEffect} from '@react-navigation/native';
import {startOfToday} from 'date-fns/startOfToday';
import {useCallback, useEffect, useState} from 'react';
import {appState} from '@/platform/appState';

const readToday = () => startOfToday().getTime();

/** The first instant of the current day, read again when the screen or the app comes back to the front. */
export function useToday() {
  const [today, setToday] = useState(readToday);

  useFocusEffect(useCallback(() => setToday(readToday()), []));
  useEffect(() => appState.addListener((activity) => activity === 'active' && setToday(readToday())), []);

  return today;
}
