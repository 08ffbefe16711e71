import {useLayoutEffect, useRef} from 'react';
import type {Modal} from 'react-native';
import {elementOf} from '../layout/elementOf';

/** A modal that closes is seen a moment longer. Until it is gone it would take the focus from any field that gets it. */
export function useFadeAway(isShown: boolean) {
  const modal = useRef<Modal>(null);

  useLayoutEffect(() => {
    const layer = modal.current && elementOf(modal.current).closest<HTMLElement>('body > *');
    if (isShown || !layer) return;
    layer.inert = true;
    return () => {
      layer.inert = false;
    };
  }, [isShown]);

  return modal;
}
