export {CheckBoxSection} from './CheckBoxSection';
export {CheckBoxV2} from './CheckBoxV2';
