import {resPx} from 'native-ui-kit';
import {useRef} from 'react';
import {Platform, ScrollView, StyleSheet, TextInput, View} from 'react-native';
import type {KeyboardAwareScrollViewProps} from './KeyboardAwareScrollViewProps';
import {measureOnScreen, useCoveredHeight} from './useCoveredHeight';

/** For forms: ends above the keyboard and scrolls to the field being filled in, as browsers do by themselves. */
export function KeyboardAwareScrollView({
  enableOnAndroid = true,
  extraHeight = resPx(Platform.OS === 'ios' ? 64 : 20),
  style,
  contentContainerStyle,
  ...scrollViewProps
}: KeyboardAwareScrollViewProps) {
  const isEnabled = Platform.OS === 'ios' || (Platform.OS === 'android' && enableOnAndroid);
  const frameRef = useRef<View>(null);
  const scrollRef = useRef<ScrollView>(null);
  const contentRef = useRef<View>(null!);
  const {coveredHeight, measureAgain} = useCoveredHeight(frameRef, isEnabled);

  const showFocusedField = async () => {
    const [field, frame, content] = await Promise.all(
      [TextInput.State.currentlyFocusedInput(), frameRef.current, contentRef.current].map(measureOnScreen),
    );
    if (!field || !frame || !content) return;
    const hiddenHeight = field.bottom + extraHeight - (frame.bottom - coveredHeight);
    if (hiddenHeight > 0) scrollRef.current?.scrollTo({y: frame.top - content.top + hiddenHeight});
  };

  return (
    <View ref={frameRef} style={[styles.frame, style]} onLayout={measureAgain}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        {...scrollViewProps}
        {...(isEnabled && {onLayout: showFocusedField, onFocus: showFocusedField})}
        ref={scrollRef}
        innerViewRef={contentRef}
        style={{marginBottom: coveredHeight}}
        contentContainerStyle={[styles.content, contentContainerStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({frame: {flex: 1}, content: {flexGrow: 1}});
