import type {ScrollViewProps} from 'react-native';

export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  enableOnAndroid?: boolean;
  /** Kept free between the focused field and the keyboard. */
  extraHeight?: number;
}
