import {useLayoutEffect} from 'react';
import {Modal, type ModalProps} from 'react-native';
import {AboveKeyboardContext} from '../keyboard/useCoveredHeight';
import {guardLastPress} from './guardLastPress';
import {ModalPresence, useModalTurn} from './modalTurns';
import {useFadeAway} from './useFadeAway';

/** A see-through layer over the whole screen. It waits until a modal that closes has gone. */
export function SystemModal({visible = true, children, ...modalProps}: ModalProps) {
  const isShown = useModalTurn(visible);
  const modal = useFadeAway(isShown);

  useLayoutEffect(() => {
    if (!isShown) return;
    guardLastPress();
    // The page below is known, and its main button may be meant soon: it often lies below the keypad's last key.
    return () => guardLastPress(false);
  }, [isShown]);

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
