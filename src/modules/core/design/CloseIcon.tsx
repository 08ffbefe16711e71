/*
 * Draws the closeCircle icon at a fixed size in the theme's gray_700.
 */
import {resPx, useTheme} from 'native-ui-kit';
import {AppIcon} from './icons/AppIcon';

export function CloseIcon() {
  const {gray_700} = useTheme().theme.colors.neutrals;
  return <AppIcon name="closeCircle" size={resPx(18)} color={gray_700} />;
}
