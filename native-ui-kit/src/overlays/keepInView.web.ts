import type {View} from 'react-native';
import {elementOf} from '../layout/elementOf';

/** A low window scrolls as a whole, also when a page comes back to where it was. Gives the end of it. */
export function keepInView(view: View | null, measure: () => void) {
  const show = () => {
    if (view) elementOf(view).scrollIntoView({block: 'nearest'});
    measure();
  };
  show();
  window.addEventListener('scroll', show);
  return () => window.removeEventListener('scroll', show);
}
