import {Platform, type ViewStyle} from 'react-native';

/** The `position` of what stays in view while a low browser window scrolls the pages. */
export const IN_WINDOW = Platform.OS === 'web' ? ('fixed' as ViewStyle['position']) : 'absolute';
