import type {PhotoSize} from './types';

/** The size that keeps the shape and fits, never larger than the picture is. */
export function fitSize({width, height}: {width: number; height: number}, {maxWidth, maxHeight}: PhotoSize) {
  const scale = Math.min(1, maxWidth / width, maxHeight / height);
  return {width: Math.round(width * scale), height: Math.round(height * scale)};
}
