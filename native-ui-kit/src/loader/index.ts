export {Loader} from './Loader';
