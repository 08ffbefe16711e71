export {BottomOffCanvasModal} from './BottomOffCanvasModal';
export {Drawer} from './Drawer';
export {DrawerConfirmation} from './DrawerConfirmation';
export {Modal} from './Modal';
export {ModalInformativeScreenAdapter} from './ModalInformativeScreenAdapter';
export {Tooltip} from './Tooltip';
