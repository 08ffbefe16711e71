import {BackdropModal, type BackdropModalProps} from './BackdropModal';

export function Modal({testID = 'modal-id', ...modalProps}: BackdropModalProps) {
  return <BackdropModal testID={testID} {...modalProps} />;
}
