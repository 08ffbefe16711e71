import {AboveKeyboard} from 'native-ui-kit/keyboard/AboveKeyboard';
import {Platform, ScrollView, StyleSheet} from 'react-native';
import type {KeyboardAwareScrollViewProps} from './KeyboardAwareScrollViewProps';
import {useFieldInView} from './useFieldInView';

/** For forms: ends above the keyboard and scrolls to the field being filled in, as browsers do by themselves. */
export function KeyboardAwareScrollView({
  enableOnAndroid = true,
  extraHeight,
  style,
  contentContainerStyle,
  ...scrollViewProps
}: KeyboardAwareScrollViewProps) {
  const isEnabled = Platform.OS === 'ios' || enableOnAndroid;
  const fieldInView = useFieldInView(extraHeight);

  return (
    <AboveKeyboard enabled={isEnabled} style={[styles.frame, style]}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        {...scrollViewProps}
        {...(isEnabled && fieldInView)}
        contentContainerStyle={[styles.content, contentContainerStyle]}
      />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({frame: {flex: 1}, content: {flexGrow: 1}});
