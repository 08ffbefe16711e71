import {MAX_COLUMN_WIDTH, phoneHeight, phoneWidth} from 'native-ui-kit/theme/sizes';
import {createOldLengths} from 'native-ui-kit/theme/tallimoOldTheme';
import {Dimensions} from 'react-native';

const window = Dimensions.get('window');

// Shares of a tablet's or a browser's window would be far too large.
const isPhone = window.width <= MAX_COLUMN_WIDTH;

export const windowWidth = isPhone ? window.width : phoneWidth;
export const windowHeight = isPhone ? window.height : phoneHeight;

export const lengths = createOldLengths(windowWidth, windowHeight);
