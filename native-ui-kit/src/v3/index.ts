export {Button, ButtonSize, ButtonVariant} from './Button';
export {Card, CardState} from './Card';
export {CardContentHorizontal, CardContentHorizontalVariant} from './CardContentHorizontal';
export {CardContainer, CardContent, CardIcon, CardImage} from './cardParts';
export {Drawer} from './Drawer';
export {DrawerHeaderVariant} from './DrawerHeader';
export {Radio} from './Radio';
export {RadioButton} from './RadioButton';
export {Tag, TagColor, TagSize, TagType} from './Tag';
