export {InputV2} from './InputV2';
