import {createContext, useContext, type ReactNode} from 'react';
import {useSDUIHomeQuery} from './hooks/useSDUIHomeQuery';

const SDUIHomeContext = createContext({} as {SDUIHomeResponse: ReturnType<typeof useSDUIHomeQuery>});

/** The layout as all parts of the Home tab see it. */
export const useSDUIHome = () => useContext(SDUIHomeContext);

export function SDUIHomeContextProvider({children}: {children: ReactNode}) {
  const SDUIHomeResponse = useSDUIHomeQuery();

  return <SDUIHomeContext value={{SDUIHomeResponse}}>{children}</SDUIHomeContext>;
}
