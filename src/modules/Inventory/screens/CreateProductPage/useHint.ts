import {onAnyPress} from 'native-ui-kit/overlays/anyPress';
import {useEffect, useEffectEvent, useState} from 'react';
import {LocalAsyncStorage} from '@/modules/core/storage/LocalAsyncStorage';
import type {StorageKey} from '@/modules/core/storage/storageKeys';

interface HintOptions {
  visible: boolean;
  /** Remembers on the device that the hint was seen; without it the hint comes every time. */
  seenKey?: StorageKey;
  /** In milliseconds; 0 leaves the hint until the next press. */
  duration: number;
  onDismiss?: () => void;
}

/** Whether a hint is in view, and how it goes. */
export function useHint({visible, seenKey, duration, onDismiss}: HintOptions) {
  const [isShown, setIsShown] = useState(false);

  useEffect(() => {
    let isCurrent = true;
    const reading = seenKey ? LocalAsyncStorage.getItem(seenKey) : Promise.resolve(null);
    reading.then(
      (seen) => isCurrent && setIsShown(visible && !seen),
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [visible, seenKey]);

  const close = useEffectEvent(() => {
    setIsShown(false);
    if (seenKey) LocalAsyncStorage.setItem(seenKey, 'true').catch(() => {});
    onDismiss?.();
  });
  useEffect(() => (isShown ? onAnyPress(() => close()) : undefined), [isShown]);
  useEffect(() => {
    if (!isShown || duration <= 0) return;
    const closing = setTimeout(() => close(), duration);
    return () => clearTimeout(closing);
  }, [isShown, duration]);

  return isShown;
}
