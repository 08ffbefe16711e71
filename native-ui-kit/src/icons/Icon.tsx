import * as colourful from './colourful';
import type {DrawingProps} from './Canvas';
import * as outlines from './outlines';
import {AppleIcon, CloseCircle, EditIcon, WhatsappIcon} from './solids';

const SVGs = {...outlines, ...colourful, AppleIcon, CloseCircle, EditIcon, WhatsappIcon};

export type IconName = keyof typeof SVGs;

export type IconProps = DrawingProps & {name?: IconName};

/** Draws a pictogram by its name; a name that isn't known draws nothing. */
export function Icon({name, ...drawingProps}: IconProps) {
  const Drawing = name && SVGs[name];
  return Drawing ? <Drawing {...drawingProps} /> : null;
}

/** Drawn by name like the others, but not offered in `SVGNamesOption`. */
export const UNLISTED = [
  'MinusCircle',
  'ArrowBack',
  'ArrowBackV2',
  'TransactionsIcon',
  'PaymentsIcon',
  'DropdownOptionIcon',
  'PhoneIcon',
  'GamificationCoinIcon',
  'GamificationChevronRightIcon',
  'DownloadIcon',
] as const satisfies IconName[];

type ListedIconName = Exclude<IconName, (typeof UNLISTED)[number]>;

export const SVGNamesOption = Object.fromEntries(
  Object.keys(SVGs)
    .filter((name) => !UNLISTED.some((unlisted) => unlisted === name))
    .map((name) => [name, name]),
) as {[Name in ListedIconName]: Name};

export type SVGNamesOption = ListedIconName;
