export {Icon, SVGNamesOption, type IconName} from './Icon';
export {IconImage} from './IconImage';
export {Icon as IconV2, type IconV2Name} from './secondSet/Icon';
