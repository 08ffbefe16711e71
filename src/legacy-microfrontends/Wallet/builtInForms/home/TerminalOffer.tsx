/*
 * Joins the banner and the activation drawer: the banner opens the drawer, and the drawer's button
 * leads on to the terminal web view. Both steps are recorded as events, while closing the drawer
 * without going on is not.
 */
import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {POSActivationDrawer} from '../../drawers/posActivation/POSActivationDrawer';
import {EVENT_NAME, eventHandler} from '../../events';
import {ROUTES, type WalletNavigation} from '../../routes';
import {POSActivationBanner} from './POSActivationBanner';

const {WALLET_MPOS_ACQUISITION_STARTED, WALLET_MPOS_ACQUISITION_REDIRECTION_STARTED} = EVENT_NAME;

/** Leads a store without a card terminal to one. */
export function TerminalOffer() {
  const {navigate} = useNavigation<WalletNavigation>();
  const [isOpen, setIsOpen] = useState(false);

  const open = () => {
    setIsOpen(true);
    eventHandler(['amplitude', 'braze'], WALLET_MPOS_ACQUISITION_STARTED);
  };
  const buy = () => {
    // Closed before leaving, since `isOpen` outlives the navigation if this screen stays mounted
    // beneath the web view, and the drawer would still be open on return.
    setIsOpen(false);
    eventHandler(['amplitude', 'braze'], WALLET_MPOS_ACQUISITION_REDIRECTION_STARTED);
    navigate(ROUTES.WALLET_POS_WEBVIEW);
  };

  return (
    <>
      <POSActivationBanner onActivatePress={open} />
      <POSActivationDrawer open={isOpen} onClose={() => setIsOpen(false)} onActivatePress={buy} />
    </>
  );
}
