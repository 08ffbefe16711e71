/*
 * Shows the kit's icon button as a back arrow, plain or circled, and leaves the press to the
 * caller.
 */
import {IconButton, themes} from 'native-ui-kit';
import {getSpokenLabel} from 'native-ui-kit/typography/spokenLabels';
import {fsTag} from '../utils/fsTag';

const {colors, spacing} = themes.tallimoTheme;
const {secondary_500} = colors.secondary;

/** The arrow in the bars that the stack draws itself. */
export function BackButton({isCircled = false, onPress}: {isCircled?: boolean; onPress: () => void}) {
  // The border has its colour in both forms, but a width of 0 hides it. So isCircled changes only
  // the width and the left margin.
  return (
    <IconButton
      icon="BackIcon"
      iconColor={secondary_500}
      accessibilityLabel={getSpokenLabel('back')}
      backgroundColor="transparent"
      borderWidth={isCircled ? 2 : 0}
      borderColor={secondary_500}
      containerStyle={{marginLeft: isCircled ? spacing.wp.sm : spacing.wp.xs}}
      dataTestId={fsTag`back-cta`}
      onPress={onPress}
    />
  );
}
