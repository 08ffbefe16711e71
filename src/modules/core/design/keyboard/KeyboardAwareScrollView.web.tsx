import {resPx} from 'native-ui-kit';
import {useRef} from 'react';
import {ScrollView, StyleSheet, type ViewStyle} from 'react-native';
import type {KeyboardAwareScrollViewProps} from './KeyboardAwareScrollViewProps';

/** Browsers scroll to the text that is being typed; the room around it shows the whole field. */
export function KeyboardAwareScrollView({
  enableOnAndroid: _onlyForPhones,
  extraHeight = resPx(20),
  style,
  contentContainerStyle,
  ...scrollViewProps
}: KeyboardAwareScrollViewProps) {
  const scrollRef = useRef<ScrollView>(null);

  // The keyboard makes the page smaller below the field that has called it.
  const showFocusedField = () => {
    const field = document.activeElement;
    const page: HTMLElement | undefined = scrollRef.current?.getScrollableNode();
    if (page?.contains(field)) field?.scrollIntoView({block: 'nearest'});
  };

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      {...scrollViewProps}
      ref={scrollRef}
      style={[styles.frame, {scrollPaddingBlock: extraHeight} as ViewStyle, style]}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      onLayout={showFocusedField}
    />
  );
}

const styles = StyleSheet.create({frame: {flex: 1}, content: {flexGrow: 1}});
