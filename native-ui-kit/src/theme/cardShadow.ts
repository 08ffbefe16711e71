import type {ViewStyle} from 'react-native';
import {resPx} from './sizes';

/** The faint shadow of cards; the colour is the theme's `shadow`. */
export const cardShadow: ViewStyle = {boxShadow: `${resPx(2)}px ${resPx(4)}px 8px rgba(26, 39, 50, 0.05)`};
