import {RoundedCloseIcon} from '../icons/outlines';
import {colors} from '../theme/colors';

/** The close mark that a sheet shows unless its caller gives another. */
export function GrayCloseIcon() {
  return <RoundedCloseIcon fill={colors.neutrals.gray_700} />;
}
