import {use, useEffectEvent, useLayoutEffect} from 'react';
import {Modal, type ModalProps} from 'react-native';
import {AboveKeyboardContext} from '../keyboard/useCoveredHeight';
import {ModalPresence, useModalTurn} from './modalTurns';
import {SecondPress} from './secondPress';
import {useFadeAway} from './useFadeAway';

/** A see-through layer over the whole screen. It waits until a modal that closes has gone. */
export function SystemModal({visible = true, children, ...modalProps}: ModalProps) {
  const isShown = useModalTurn(visible);
  const modal = useFadeAway(isShown);
  const {coverLastPress, cover} = use(SecondPress);

  const coverOpeningPress = useEffectEvent(coverLastPress);
  // Any later, and a busy phone would let the second press through.
  useLayoutEffect(() => {
    if (isShown) coverOpeningPress();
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
      {cover}
    </Modal>
  );
}
