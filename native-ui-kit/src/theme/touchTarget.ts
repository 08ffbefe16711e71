import type {ViewStyle} from 'react-native';

/** Smallest side of an area that a thumb hits safely. */
export const SMALLEST_TARGET = 44;

/** Widens the touch area around small content without moving its neighbours. */
export function touchTarget(width: number, height = width) {
  const horizontal = Math.max(0, (SMALLEST_TARGET - width) / 2);
  const vertical = Math.max(0, (SMALLEST_TARGET - height) / 2);
  return {
    paddingHorizontal: horizontal,
    marginHorizontal: -horizontal,
    paddingVertical: vertical,
    marginVertical: -vertical,
  } satisfies ViewStyle;
}

/** The `hitSlop` of controls whose callers set their margins. In browsers a `TouchArea` does the same. */
export const NEARBY_PRESS = {top: 14, bottom: 14, left: 8, right: 8};
