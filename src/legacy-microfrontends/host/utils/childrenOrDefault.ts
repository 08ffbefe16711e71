import {Children, type ReactNode} from 'react';

/** What a component draws in a place that its caller may fill. */
export const childrenOrDefault = (children: ReactNode, fallback: ReactNode) =>
  Children.toArray(children).length > 0 ? children : fallback;
