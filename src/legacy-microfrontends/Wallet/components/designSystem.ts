// What the wallet's screens are built of. The components import each other from their own files.
export {theme} from './foundations/tokens';
export {Icon} from './icons/Icon';
export {Box, Row} from './foundations/Box';
export {Text} from './foundations/Text';
export {Touchable} from './foundations/Touchable';
export {Tag} from './badges/Tag';
export {Avatar} from './badges/Avatar';
export {
  avatarColors,
  avatarSizes,
  avatarStyles,
  iconAvatarStyles,
  imageAvatarStyles,
  initialsAvatarStyles,
} from './badges/avatarStyles';
export {TopBar, TopBarAction, TopBarTitle} from './page/TopBar';
export {Drawer} from './overlays/Drawer';
export {DrawerBody, DrawerFooter, DrawerHeader} from './overlays/DrawerParts';
export {Select} from './fields/Select';
export {SelectItem} from './fields/SelectItem';
export {TextInput} from './fields/TextInput';
export {Content} from './foundations/Content';
export {Divider} from './foundations/Divider';
export {Checkbox} from './fields/Checkbox';
export {AlertMessage} from './messages/AlertMessage';
export {TransactionRow} from './rows/TransactionRow';
export {inferredItemType, render, setItemTypeByEntryStatus} from './rows/entryLook';
export {EmptyStateView} from './states/EmptyStateView';
export {TypesOfEmptyState} from './states/emptyStateCases';
export {Button} from './buttons/Button';
export {IconButton} from './buttons/IconButton';
export {BORDER_WIDTH, NO_BORDER, inferInternalHierarchy, refineButtonStyles} from './buttons/buttonStyles';
export {renderButtonContent} from './buttons/renderButtonContent';
export {Form} from './form/Form';
export {SubmitButton} from './form/SubmitButton';
export {FormTextField} from './form/FormTextField';
export {FormEmailField} from './form/FormEmailField';
export {FormSelectField} from './form/FormSelectField';
export {FormCurrencyField} from './form/FormCurrencyField';
export {FormCheckboxField} from './form/FormCheckboxField';
export {FormRadioGroupField} from './form/FormRadioGroupField';
export {FetchButton} from './buttons/FetchButton';
export {FetchIconButton} from './buttons/FetchIconButton';
export {UnsafeCard} from './foundations/UnsafeCard';
export {UnsafeBold} from './foundations/UnsafeBold';
