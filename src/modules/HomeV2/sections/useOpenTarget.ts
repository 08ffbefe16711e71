import {CommonActions, useNavigation} from '@react-navigation/native';
import type {HomeTarget} from './homeTargets';

/** Opens what a table has for a key of the layout; a key that the table lacks opens nothing. */
export function useOpenTarget(targets: Record<string, HomeTarget>) {
  const navigation = useNavigation();

  return (key?: string, moreParams?: object) => {
    const target = key !== undefined && Object.hasOwn(targets, key) && targets[key];
    if (!target) return;
    const {screen, navigationParams} = target;
    navigation.dispatch(CommonActions.navigate(screen, {...navigationParams, ...moreParams}));
  };
}
