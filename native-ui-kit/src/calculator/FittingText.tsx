import {Typography, type TypographyProps} from '../typography/Typography';

/** One line that shrinks until it fits. */
export function FittingText(props: TypographyProps) {
  return <Typography numberOfLines={1} adjustsFontSizeToFit {...props} />;
}
