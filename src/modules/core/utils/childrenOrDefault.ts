/*
 * Gives the children back, or the fallback when there are none to draw, as for `null` or `false`.
 */
import {Children, type ReactNode} from 'react';

export const childrenOrDefault = (children: ReactNode, fallback: ReactNode) =>
  Children.toArray(children).length > 0 ? children : fallback;
