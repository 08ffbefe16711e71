export {Typography, type TypographyProps} from './Typography';
export {SpokenText} from './SpokenText';
export {FontTypes, TypographyFontWeight, TypographySizes} from './tables';
