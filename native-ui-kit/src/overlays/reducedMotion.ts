import {AccessibilityInfo} from 'react-native';

let isReduced = false;
const remember = (isEnabled: boolean) => {
  isReduced = isEnabled;
};
AccessibilityInfo.addEventListener('reduceMotionChanged', remember);
AccessibilityInfo.isReduceMotionEnabled()
  .then(remember)
  .catch(() => {});

/** Whether the device asks for less motion. What slides or moves on by itself then stands still; fading is fine. */
export const isMotionReduced = () => isReduced;
