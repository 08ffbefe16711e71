import type {ReactNode} from 'react';

/** Will hand the app's hooks to the help center and the wallet. */
export const ShareContextProvider = ({children}: {children: ReactNode}) => children;
