import type {ReactNode} from 'react';

/** Will hold the text tree of the country's language and run the start-up tasks. */
export const LanguageContextProvider = ({children}: {children: ReactNode}) => children;
