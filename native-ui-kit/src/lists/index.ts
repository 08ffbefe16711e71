export {Avatar} from './Avatar';
export {Item} from './Item';
export {TransactionInfo} from './TransactionInfo';
