/*
 * Draws one shortcut as a secondary icon button with its label.
 */
import {resPx} from 'native-ui-kit';
import {IconButton} from '../../components/buttons/IconButton';
import type {IconComponent} from '../../components/icons/drawIcon';

interface ShortcutButtonProps {
  label: string;
  Icon: IconComponent;
  /** In points of the design. */
  width: number;
  /** Puts a red dot on it. */
  alert?: boolean;
  onPress: () => void;
}

/**
 * `resPx` is applied here, so callers pass the plain design width, such as 82 or 100; converting
 * it beforehand would scale it twice.
 */
export const ShortcutButton = ({label, Icon, width, alert, onPress}: ShortcutButtonProps) => (
  <IconButton
    hierarchy="secondary"
    Icon={Icon}
    alertIndicator={alert}
    width={resPx(width)}
    textProps={{lines: 2, style: {width: '100%'}}}
    onPress={onPress}
  >
    {label}
  </IconButton>
);
