import type {View} from 'react-native';

export interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

export type Measurable = Pick<View, 'measure'>;

/**
 * Reports where a view stands in the whole window, as modals and the keyboard see it. On Android `measureInWindow`
 * leaves out the status bar.
 */
export function measureOnScreen(view: Measurable | null, report: (place: Place) => void) {
  view?.measure((_x, _y, width, height, x, y) => report({x, y, width, height}));
}
