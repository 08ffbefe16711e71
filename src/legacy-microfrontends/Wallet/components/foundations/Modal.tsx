import {BackdropModal, type BackdropModalProps} from 'native-ui-kit/overlays/BackdropModal';
import {wrapTexts} from './Box';

export interface ModalProps extends Omit<BackdropModalProps, 'avoidsKeyboard'> {
  avoidKeyboard?: boolean;
  /** Milliseconds that the backdrop takes to go; with 0 the modal vanishes at once. */
  backdropTransitionOutTiming?: number;
}

export function Modal({
  isVisible = false,
  avoidKeyboard,
  backdropTransitionOutTiming,
  children,
  ...modalProps
}: ModalProps) {
  return (
    <BackdropModal
      {...modalProps}
      isVisible={isVisible}
      fadesOut={backdropTransitionOutTiming !== 0}
      avoidsKeyboard={avoidKeyboard}
    >
      {wrapTexts(children)}
    </BackdropModal>
  );
}
