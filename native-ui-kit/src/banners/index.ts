export {Alert} from './Alert';
export {LinearProgress} from './LinearProgress';
export {Toast} from './Toast';
export {TopAlert} from './TopAlert';
