import {useEffect, useRef, useState} from 'react';
import {AccessibilityInfo, Platform} from 'react-native';
import type {Announcement, LiveProps} from './Announcement';

/** As long as toasts and popups take to slide in; what is out of sight isn't read. */
const OPENING_MS = 400;

/** What changes with every typed digit is said once it rests. */
const REST_MS = 700;

/** Lets screen readers say a text when it appears and when it changes. */
export function useAnnouncement(
  text: string | undefined,
  {isUrgent = false, onlyChanges = false}: Announcement = {},
): LiveProps {
  const [isLive, setIsLive] = useState(onlyChanges);
  const lastHeard = useRef(onlyChanges ? text : undefined);
  const hasText = Boolean(text);

  useEffect(() => {
    if (Platform.OS !== 'ios' || text === lastHeard.current) return;
    const speak = () => {
      lastHeard.current = text;
      if (text) say(text, isUrgent);
    };
    if (!onlyChanges) return speak();
    const resting = setTimeout(speak, REST_MS);
    return () => clearTimeout(resting);
  }, [text, isUrgent, onlyChanges]);

  useEffect(() => {
    if (!hasText || onlyChanges || Platform.OS !== 'android') return;
    // Android is silent about a region that comes with its text, and reads one that becomes live.
    const opening = setTimeout(setIsLive, OPENING_MS, true);
    return () => {
      clearTimeout(opening);
      setIsLive(false);
    };
  }, [hasText, onlyChanges]);

  return {
    role: isUrgent ? 'alert' : undefined,
    accessibilityLiveRegion: isLive ? 'polite' : 'none',
    // Android leaves out views that only place others, and the region with them.
    collapsable: false,
  };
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
