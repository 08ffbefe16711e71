import type {ReactNode} from 'react';

type WithLoading = (element: ReactNode, values: unknown[], placeholder: ReactNode, time?: number) => ReactNode;

/**
 * The placeholder until each value that the element shows is there, or one of them is `true`: a failure to tell.
 * Embedded modules pass a time as well, which changes nothing.
 */
export const withLoading: WithLoading = (element, values, placeholder) =>
  values.includes(true) || values.every((value) => value != null) ? element : placeholder;
