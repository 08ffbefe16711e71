export {BottomOffCanvasModal} from './BottomOffCanvasModal';
export {Modal} from './Modal';
