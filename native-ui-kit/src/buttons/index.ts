export {Button} from './Button';
export {FloatButton} from './FloatButton';
export {IconButton} from './IconButton';
export {Link} from './Link';
export {PrimaryButton} from './PrimaryButton';
export {BUTTON_COLOR_SCHEME, BUTTON_SIZES, BUTTON_STATES, BUTTON_TYPES} from './primaryButtonTables';
