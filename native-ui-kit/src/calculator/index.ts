export {Calculator} from './Calculator';
export {useCalculator} from './useCalculator';
