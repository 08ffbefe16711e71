import {useDeferredValue, useEffect} from 'react';
import {AccessibilityInfo, Platform} from 'react-native';
import type {Announcement, LiveProps} from './Announcement';

/** Lets screen readers say a text when it appears and when it changes. */
export function useAnnouncement(text: string | undefined, {isUrgent = false}: Announcement = {}): LiveProps {
  // Android is silent about a region that comes with its text, and reads one that becomes live.
  const liveRegion = useDeferredValue<'polite' | 'none'>('polite', 'none');

  useEffect(() => {
    if (text && Platform.OS === 'ios') say(text, isUrgent);
  }, [text, isUrgent]);

  return {role: isUrgent ? 'alert' : undefined, accessibilityLiveRegion: text ? liveRegion : 'none'};
}

const SAME_MOMENT = 500;
let last = {text: '', time: 0};

function say(text: string, isUrgent: boolean) {
  const time = Date.now();
  // Lists that lie side by side fail together.
  const isSaid = text === last.text && time - last.time < SAME_MOMENT;
  last = {text, time};
  if (isSaid) return;
  AccessibilityInfo.announceForAccessibilityWithOptions(text, isUrgent ? {priority: 'high'} : {queue: true});
}
