import {Text, type TextProps} from './foundations/Text';

/** One line that shrinks until it fits. */
export const FittingText = (props: TextProps) => <Text lines={1} adjustsFontSizeToFit {...props} />;
