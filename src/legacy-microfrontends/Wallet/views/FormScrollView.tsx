import {ScrollView, type ScrollViewProps} from 'react-native';
import {useFieldInView} from '@/modules/core/design/keyboard/useFieldInView';

/** Scrolls to the field that is being filled in. */
export function FormScrollView(props: ScrollViewProps) {
  return <ScrollView {...useFieldInView()} {...props} />;
}
