/*
 * Notes the store's active index when the screen loses focus and compares it on the next focus,
 * scrolling without animation only if it differs.
 */
import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef, type RefObject} from 'react';
import type {FlatList} from 'react-native';
import {dateRangePickerStore} from '@/modules/Movements/stores/dateRangePickerStore';
import type {DateRangeInterval} from '@/modules/Movements/types';

/** Brings the chosen period into view when another page has chosen it meanwhile. */
export function useFollowChoice(list: RefObject<FlatList<DateRangeInterval> | null>) {
  const indexWhenLeft = useRef<number>(undefined);

  useFocusEffect(
    useCallback(() => {
      const index = dateRangePickerStore.getState().activeIndex;
      // Undefined until the first leaving, so the first focus does not scroll. Left at 0 and found
      // at 2, the list jumps to 2.
      if (indexWhenLeft.current !== undefined && indexWhenLeft.current !== index) {
        list.current?.scrollToIndex({index, animated: false});
      }
      return () => {
        indexWhenLeft.current = dateRangePickerStore.getState().activeIndex;
      };
    }, [list]),
  );
}
