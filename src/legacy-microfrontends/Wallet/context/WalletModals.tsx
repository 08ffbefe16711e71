import {Drawer} from '../components/overlays/Drawer';
import type {WalletContextValue} from './GlobalContext';

/** The drawers and modals that any screen or view can open; later ones lie above earlier ones. */
export function WalletModals({globalDrawer}: WalletContextValue['sharedModals']) {
  return (
    <Drawer avoidKeyboard isVisible={globalDrawer.opened} onDismiss={globalDrawer.close}>
      {globalDrawer.value?.content}
    </Drawer>
  );
}
