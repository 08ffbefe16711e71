import {Modal, type ModalProps} from 'react-native';
import {AboveKeyboardContext} from '../keyboard/useCoveredHeight';
import {ModalPresence, useModalTurn} from './modalTurns';
import {useFadeAway} from './useFadeAway';
import {useOpeningGuard} from './useOpeningGuard';

/** A see-through layer over the whole screen. It waits until a modal that closes has gone. */
export function SystemModal({visible = true, children, ...modalProps}: ModalProps) {
  const isShown = useModalTurn(visible);
  const modal = useFadeAway(isShown);

  useOpeningGuard(isShown);

  return (
    <Modal
      ref={modal}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      {...modalProps}
      visible={isShown}
    >
      <ModalPresence isShown={isShown} />
      <AboveKeyboardContext value={false}>{children}</AboveKeyboardContext>
    </Modal>
  );
}
