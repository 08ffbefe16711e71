import {createContext} from 'react';

interface SelectContextValue {
  value?: unknown;
  onChange?: (value: never) => void;
  closeModal?: () => void;
}

/** What the options of a list know of their field. */
export const SelectContext = createContext<SelectContextValue>({});
