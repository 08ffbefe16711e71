import {useEffect, useState} from 'react';
import {AccessibilityInfo, Platform} from 'react-native';
import type {Announcement, LiveProps} from './Announcement';

/** As long as toasts and popups take to slide in; what is out of sight isn't read. */
const OPENING_MS = 400;

/** Lets screen readers say a text when it appears and when it changes. */
export function useAnnouncement(text: string | undefined, {isUrgent = false}: Announcement = {}): LiveProps {
  const [isLive, setIsLive] = useState(false);
  const hasText = Boolean(text);

  useEffect(() => {
    if (text && Platform.OS === 'ios') say(text, isUrgent);
  }, [text, isUrgent]);

  useEffect(() => {
    if (!hasText || Platform.OS !== 'android') return;
    // Android is silent about a region that comes with its text, and reads one that becomes live.
    const opening = setTimeout(setIsLive, OPENING_MS, true);
    return () => {
      clearTimeout(opening);
      setIsLive(false);
    };
  }, [hasText]);

  return {role: isUrgent ? 'alert' : undefined, accessibilityLiveRegion: isLive ? 'polite' : 'none'};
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
