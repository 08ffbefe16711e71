import type {ReactNode} from 'react';
import {GlobalAlert} from '../alert/GlobalAlert';
import {EVENT_NAME, eventHandler} from '../events';
import {GlobalContext} from './GlobalContext';
import {readSharedLocals} from './readSharedLocals';
import {useSharedModals} from './useSharedModals';
import {useSharedServices} from './useSharedServices';
import {useSharedSplits} from './useSharedSplits';
import {WalletModals} from './WalletModals';

const {WALLET_CREDIT_SELECTED, DISBURSEMENT_ON_DEMAND_SELECTED} = EVENT_NAME;

export function GlobalContextProvider({children}: {children: ReactNode}) {
  const sharedServices = useSharedServices();
  const sharedSplits = useSharedSplits();
  const sharedModals = useSharedModals();
  const {globalAlert, creditApplicationDrawer, disbursementOnDemandDrawer} = sharedModals;

  const sharedActions = {
    openCreditApplicationDrawer() {
      eventHandler(['amplitude'], WALLET_CREDIT_SELECTED);
      void creditApplicationDrawer.open();
    },
    openDisbursementOnDemandDrawer() {
      eventHandler(['amplitude'], DISBURSEMENT_ON_DEMAND_SELECTED);
      void disbursementOnDemandDrawer.open();
    },
  };
  const sharedLocals = readSharedLocals(sharedServices);

  return (
    <GlobalContext value={{sharedServices, sharedLocals, sharedSplits, sharedActions, sharedModals}}>
      <GlobalAlert open={globalAlert.opened} options={globalAlert.value} onClose={globalAlert.close}>
        {children}
      </GlobalAlert>
      <WalletModals {...sharedModals} />
    </GlobalContext>
  );
}
