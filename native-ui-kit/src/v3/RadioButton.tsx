import {CardContainer, CardContent, CardIcon, CardImage} from './cardParts';
import {Radio} from './Radio';

/** The parts of a choice that is written inside a `Card`. */
export const RadioButton = {
  Container: CardContainer,
  Radio,
  Content: CardContent,
  Icon: CardIcon,
  Image: CardImage,
};
