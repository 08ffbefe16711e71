import {measureEdges} from 'native-ui-kit/keyboard/useCoveredHeight';
import {resPx} from 'native-ui-kit';
import {useRef} from 'react';
import {Platform, TextInput, type ScrollView, type View} from 'react-native';

/** An open keyboard grows without telling, such as from numbers to letters; this is more than it grows. */
const ROOM = resPx(64);

// Browsers scroll by themselves.
const findFocused = () => (Platform.OS === 'web' ? null : TextInput.State.currentlyFocusedInput());

/** Props that let a `ScrollView` scroll to the field being filled in. */
export function useFieldInView(extraHeight = ROOM) {
  const scrollRef = useRef<ScrollView>(null);
  const contentRef = useRef<View>(null!);
  const fieldRef = useRef<ReturnType<typeof findFocused>>(null);

  const showField = async () => {
    const focused = findFocused();
    // The keyboard also moves the pages below the one with the field.
    if (!focused || focused !== fieldRef.current) return;
    const [field, frame, content] = await Promise.all(
      [focused, scrollRef.current?.getNativeScrollRef(), contentRef.current].map(measureEdges),
    );
    if (!field || !frame || !content) return;
    const hiddenHeight = field.bottom + extraHeight - frame.bottom;
    if (hiddenHeight > 0) scrollRef.current?.scrollTo({y: frame.top - content.top + hiddenHeight});
  };

  return {
    ref: scrollRef,
    innerViewRef: contentRef,
    onLayout: showField,
    onFocus() {
      fieldRef.current = findFocused();
      void showField();
    },
  };
}
