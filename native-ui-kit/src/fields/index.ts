export {Input} from './Input';
export {InputV2} from './InputV2';
export {QuantityInput} from './QuantityInput';
export {SearchInput} from './SearchInput';
