import {createContext, useContext} from 'react';
import type {readSharedLocals} from './readSharedLocals';
import type {useSharedModals} from './useSharedModals';
import type {useSharedServices} from './useSharedServices';
import type {useSharedSplits} from './useSharedSplits';

export interface WalletContextValue {
  sharedServices: ReturnType<typeof useSharedServices>;
  sharedLocals: ReturnType<typeof readSharedLocals>;
  sharedSplits: ReturnType<typeof useSharedSplits>;
  sharedActions: {openCreditApplicationDrawer(): void; openDisbursementOnDemandDrawer(): void};
  sharedModals: ReturnType<typeof useSharedModals>;
}

// Everything that reads it is drawn inside the wallet.
export const GlobalContext = createContext({} as WalletContextValue);

/** What the wallet's screens, drawers and views share; not the app's own context of this name. */
export const useGlobalContext = () => useContext(GlobalContext);
