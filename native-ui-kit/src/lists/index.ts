export {Item} from './Item';
