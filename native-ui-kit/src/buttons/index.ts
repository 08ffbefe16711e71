export {PrimaryButton} from './PrimaryButton';
export {BUTTON_COLOR_SCHEME, BUTTON_SIZES, BUTTON_STATES, BUTTON_TYPES} from './primaryButtonTables';
