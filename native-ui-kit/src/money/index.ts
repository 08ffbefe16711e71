export {formatCurrency} from './formatCurrency';
