import {Platform, type DimensionValue} from 'react-native';

/**
 * The highest that a sheet gets which is a page of the stack. In a low window a browser scrolls the app as a whole, and
 * such a page is higher than what is in view.
 */
export const SHEET_HEIGHT = Platform.select({web: 'min(90%, 100vh)', default: '90%'}) as DimensionValue;
