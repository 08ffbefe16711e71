import {AboveKeyboard, type AboveKeyboardProps} from 'native-ui-kit/keyboard/AboveKeyboard';
import {StyleSheet} from 'react-native';

/** For a page whose list or form scrolls by itself: fills its parent and ends above the keyboard. */
export function KeyboardAwareScrollViewLegacy(props: AboveKeyboardProps) {
  return <AboveKeyboard style={styles.container} {...props} />;
}

const styles = StyleSheet.create({container: {flex: 1}});
