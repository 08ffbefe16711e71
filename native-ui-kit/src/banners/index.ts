export {LinearProgress} from './LinearProgress';
export {TopAlert} from './TopAlert';
