import {resPx, useTheme} from 'native-ui-kit';
import type {DrawingProps} from 'native-ui-kit/icons/Canvas';
import {Icons, type AppIconName} from './Icons';

interface AppIconProps extends DrawingProps {
  name?: AppIconName;
}

/** A pictogram by its name, in one colour; a name that isn't known draws nothing. */
export function AppIcon({name, size = resPx(24), color, ...drawingProps}: AppIconProps) {
  const {neutrals} = useTheme().theme.colors;
  const Drawing = name && Icons[name];
  const shownColor = color ?? neutrals.gray_900;

  return Drawing ? <Drawing color={shownColor} fill={shownColor} width={size} height={size} {...drawingProps} /> : null;
}
