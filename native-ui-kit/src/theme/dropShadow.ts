import type {ViewStyle} from 'react-native';

/** The soft shadow under buttons that stand above the page; the colour is the theme's `shadow`. */
export const dropShadow = (blur: number): ViewStyle => ({boxShadow: `4px 8px ${blur}px rgba(26, 39, 50, 0.1)`});
