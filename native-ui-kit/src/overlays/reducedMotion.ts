import {AccessibilityInfo} from 'react-native';

let isReduced = false;

/** Whether the device asks for less motion. What slides or moves on by itself then stands still; fading is fine. */
export const isMotionReduced = () => isReduced;

/** Phones answer late, so the theme asks before anything moves. */
export function followMotionSetting() {
  const remember = (isEnabled: boolean) => {
    isReduced = isEnabled;
  };
  AccessibilityInfo.isReduceMotionEnabled()
    .then(remember)
    .catch(() => {});
  const listener = AccessibilityInfo.addEventListener('reduceMotionChanged', remember);
  return () => listener.remove();
}
