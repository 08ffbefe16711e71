import {useEffect, useState, type ReactNode} from 'react';
import {Animated, Easing, Platform, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

const DURATION = 300;

interface FoldingProps {
  isOpen: boolean;
  children?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Opens to the height of its content, and closes to none. */
export function Folding({isOpen, children, contentStyle, testID}: FoldingProps) {
  const [progress] = useState(() => new Animated.Value(isOpen ? 1 : 0));
  const [contentHeight, setContentHeight] = useState(0);

  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: isOpen ? 1 : 0,
      duration: DURATION,
      easing: Easing.bezier(0.4, 0, 0.2, 1),
      useNativeDriver: false,
    });
    animation.start();
    return () => animation.stop();
  }, [isOpen, progress]);

  return (
    <Animated.View
      aria-hidden={!isOpen}
      style={[styles.window, !isOpen && styles.closed, {height: Animated.multiply(progress, contentHeight)}]}
    >
      <View
        testID={testID}
        style={[styles.content, contentStyle]}
        onLayout={({nativeEvent: {layout}}) => layout.height > 0 && setContentHeight(layout.height)}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Browsers scroll what is only hidden when something in it takes the focus.
  window: Platform.select<object>({web: {overflow: 'clip'}, default: {overflow: 'hidden'}}) as ViewStyle,
  // In a browser the keyboard would reach into what is folded away.
  closed: Platform.select<object>({
    web: {visibility: 'hidden', transitionProperty: 'visibility', transitionDuration: `${DURATION}ms`},
  }) as ViewStyle,
  // Out of the flow it keeps its full height while the window around it grows.
  content: {position: 'absolute', bottom: 0, width: '100%'},
});
