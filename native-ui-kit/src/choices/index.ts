export {CheckBox} from './CheckBox';
export {CheckBoxSection} from './CheckBoxSection';
export {CheckBoxV2} from './CheckBoxV2';
export {RadioButton} from './RadioButton';
export {RadioButtonContainer} from './RadioButtonContainer';
