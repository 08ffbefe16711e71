import {useContext} from 'react';
import {KeyboardAvoidingView, Platform, StyleSheet, type KeyboardAvoidingViewProps} from 'react-native';
import {AboveKeyboardContext} from './useCoveredHeight';

/** Lifts its content above the keyboard on iOS. */
export function KeyboardAwareScrollViewLegacy(props: KeyboardAvoidingViewProps) {
  const isLifted = useContext(AboveKeyboardContext);

  return (
    <KeyboardAvoidingView
      enabled={!isLifted}
      behavior={Platform.OS === 'ios' ? 'padding' : undefined}
      style={styles.container}
      {...props}
    />
  );
}

const styles = StyleSheet.create({container: {flex: 1}});
