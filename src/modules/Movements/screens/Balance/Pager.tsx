import {Children, useEffect, useState, type ReactNode} from 'react';
import {Animated, Platform, StyleSheet, View, type ViewStyle} from 'react-native';

const SLIDING_TIME = 250;

/** Pages side by side, one of them in view. The others stay mounted, out of reach of keyboards and screen readers. */
export function Pager({shownPage, children}: {shownPage: number; children: ReactNode}) {
  const [width, setWidth] = useState(0);
  const [position] = useState(() => new Animated.Value(shownPage));

  useEffect(() => {
    const sliding = Animated.timing(position, {
      toValue: shownPage,
      duration: SLIDING_TIME,
      useNativeDriver: Platform.OS !== 'web',
    });
    sliding.start();
    return () => sliding.stop();
  }, [position, shownPage]);

  return (
    <View style={styles.window} onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}>
      <Animated.View style={[styles.pages, {transform: [{translateX: Animated.multiply(position, -width)}]}]}>
        {Children.map(children, (page, index) => (
          <View aria-hidden={index !== shownPage} style={[styles.page, index !== shownPage && styles.hiddenPage]}>
            {page}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: {flex: 1, overflow: 'hidden'},
  pages: {flex: 1, flexDirection: 'row'},
  page: {width: '100%'},
  hiddenPage: Platform.select<object>({
    // The page goes out of sight before it is hidden.
    web: {visibility: 'hidden', transitionProperty: 'visibility', transitionDuration: `${SLIDING_TIME}ms`},
  }) as ViewStyle,
});
