/*
 * Looks an icon up by name in one table, made of every export of the outlines module and two icons
 * added here, and draws it square unless a width or height is given.
 */
import type {DrawingProps} from '../Canvas';
import {drawIcon} from '../drawIcon';
import {SearchIcon} from '../outlines';
import {DISC_WITH_CROSS} from '../solids';
import * as outlines from './outlines';

const CloseCircleXSIcon = drawIcon(DISC_WITH_CROSS, {size: [16, 16], canvas: [24, 24], stroke: 0});

const SVGs = {...outlines, CloseCircleXSIcon, SearchIcon};

export type IconV2Name = keyof typeof SVGs;

/** The smaller icon set of the newer fields, tags and check boxes. */
export function Icon({name, size, width = size, height = size, ...drawingProps}: DrawingProps & {name?: IconV2Name}) {
  // Without a name there is nothing to look up, and nothing is drawn.
  const Drawing = name && SVGs[name];
  return Drawing ? <Drawing {...drawingProps} width={width} height={height} /> : null;
}
