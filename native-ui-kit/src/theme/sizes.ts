import {Dimensions} from 'react-native';

/** Designs are drawn on a canvas of this size. */
const DESIGN = {width: 375, height: 667};

/** The widest phone that sizes still grow with. */
const MAX_PHONE_WIDTH = 390;

/** In a wide window the app and its sheets stand in a column of at most this width, which no phone exceeds. */
export const MAX_COLUMN_WIDTH = 480;

const SMALLEST_PHONE = {width: 320, height: 568};
const LARGEST_PHONE = {width: MAX_PHONE_WIDTH, height: 844};

const clamp = (value: number, lowest: number, highest: number) => Math.min(Math.max(value, lowest), highest);

const window = Dimensions.get('window');

export const phoneWidth = clamp(window.width, SMALLEST_PHONE.width, LARGEST_PHONE.width);
export const phoneHeight = clamp(window.height, SMALLEST_PHONE.height, LARGEST_PHONE.height);

const lengthScale = Math.min(phoneWidth / DESIGN.width, phoneHeight / DESIGN.height);
const textScale = phoneWidth / DESIGN.width;

/** A length of the design in layout units. */
export const resPx = (length: number) => Math.round(length * lengthScale);

/** A font size or line height of the design in layout units. */
export const resText = (size: number) => Math.round(size * textScale);
