import type {ReactNode} from 'react';

/** The placeholder until each value that the element shows is there, or one of them is `true`: a failure to tell. */
export const withLoading = (element: ReactNode, values: unknown[], placeholder: ReactNode) =>
  values.includes(true) || values.every((value) => value != null) ? element : placeholder;
