export {Typography, type TypographyProps} from './Typography';
export {FontTypes, TypographyFontWeight, TypographySizes} from './tables';
