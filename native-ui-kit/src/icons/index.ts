export {Icon, SVGNamesOption, type IconName} from './Icon';
export {Icon as IconV2, type IconV2Name} from './secondSet/Icon';
