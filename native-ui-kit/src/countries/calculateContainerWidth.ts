import {resPx} from '../theme/sizes';

const MIN_WIDTH = 77;
const MIN_MARGIN_WIDTH = 30;

/** The button is never narrower than its flag and chevron need; without a width it fits its content. */
export function calculateContainerWidth(width?: number, height = 0) {
  if (width === undefined) return undefined;
  const flagWidth = height ? height * 1.25 + MIN_MARGIN_WIDTH : 0;
  return resPx(Math.max(width, flagWidth, MIN_WIDTH));
}
