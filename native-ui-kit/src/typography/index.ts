export {Typography} from './Typography';
export {FontTypes, TypographyFontWeight, TypographySizes} from './tables';
