/*
 * Offers a button for each shared drawer and result modal of the wallet, plus the banner that
 * leads to the activation drawer. The shared ones are opened through sharedModals from the context
 * and drawn by InWallet, whereas the activation drawer is drawn here and kept open by local state.
 */
import {useState} from 'react';
import {POSActivationBanner} from '../builtInForms/home/POSActivationBanner';
import {Button} from '../components/buttons/Button';
import {useGlobalContext} from '../context/GlobalContext';
import {POSActivationDrawer} from '../drawers/posActivation/POSActivationDrawer';
import {InWallet} from './InWallet';
import {Section} from './Section';

/**
 * The two differ by 5000, the same fee that InWallet puts in its context.
 */
const payout = {subTotalDisbursement: 98765432109, totalDisbursement: 98765427109};
const recharge = {
  balanceAvailable: 98765432109,
  rechargedAmount: 13500,
  rechargeId: '8f14e45fceea167a5a36dedd4bea2543',
};
const may = {startDate: '2023-05-01T00:00:00.000Z', endDate: '2023-05-31T23:59:59.999Z', type: 'months'};

/**
 * Openers is a component of its own because useGlobalContext has to run below the provider that
 * InWallet renders.
 */
export const DrawerSamples = () => (
  <InWallet>
    <Openers />
  </InWallet>
);

function Openers() {
  const {sharedModals} = useGlobalContext();
  const [isOfferOpen, setIsOfferOpen] = useState(false);

  // The keys double as button labels, and the arrows put off each open call until the press.
  const openers = {
    payout: () => sharedModals.disbursementOnDemandDrawer.open(),
    'nothing to send': () => sharedModals.disbursementOnDemandErrorDrawer.open(),
    'payout sent': () => sharedModals.successfulCreateDisbursement.open(payout),
    'payout failed': () => sharedModals.errorCreateDisbursement.open(payout),
    recharge: () => sharedModals.rechargeBagActivation.open(),
    recharged: () => sharedModals.successfulRechargeModal.open(recharge),
    'recharge failed': () => sharedModals.rechargeErrorModal.open(recharge),
    credit: () => sharedModals.creditApplicationDrawer.open(),
    report: () => sharedModals.sendReportEmailDrawer.open({range: may}),
  };

  // The void drops whatever open returns, so the press handler itself returns nothing.
  return (
    <Section title="Drawers and result modals">
      {Object.entries(openers).map(([name, open]) => (
        <Button key={name} size="sm" hierarchy="secondary" onPress={() => void open()}>
          {name}
        </Button>
      ))}
      <POSActivationBanner onActivatePress={() => setIsOfferOpen(true)} />
      <POSActivationDrawer
        open={isOfferOpen}
        onClose={() => setIsOfferOpen(false)}
        onActivatePress={() => setIsOfferOpen(false)}
      />
    </Section>
  );
}
