import {useFocusEffect} from '@react-navigation/native';
import {startOfToday} from 'date-fns/startOfToday';
import {useCallback, useEffect, useState} from 'react';
import {appState} from '@/platform/appState';

const readToday = () => startOfToday().getTime();

/**
 * The first instant of the phone's current day, read again when the screen or the app comes back to the front. Forms
 * and debts count days by `useStoreTimeZone`, which differs only abroad.
 */
export function useToday() {
  const [today, setToday] = useState(readToday);

  useFocusEffect(useCallback(() => setToday(readToday()), []));
  useEffect(() => appState.addListener((activity) => activity === 'active' && setToday(readToday())), []);

  return today;
}
