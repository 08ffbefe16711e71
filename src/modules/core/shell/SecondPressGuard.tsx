import {leaveFocus} from 'native-ui-kit/layout/leaveFocus';
import {DOUBLE_PRESS_MS, SecondPress} from 'native-ui-kit/overlays/secondPress';
import {useEffect, useRef, useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {navigationRef} from '../navigation/navigationRef';

/** A thumb doesn't meet the same point twice. */
const SPOT_SIZE = 64;

interface Spot {
  left: number;
  top: number;
}

interface Press {
  nativeEvent: {pageX: number; pageY: number};
}

/**
 * The main buttons of many pages lie in the same place, so the second half of a double press would land on the next
 * page and record a sale that nobody has looked at. In a sheet it would close it again, or type a digit. That spot stays
 * covered for a moment; all others work at once.
 */
export function SecondPressGuard({children}: {children: ReactNode}) {
  const lastPress = useRef<Spot>(undefined);
  const [spot, setSpot] = useState<Spot>();

  const remember = ({nativeEvent: {pageX, pageY}}: Press) => {
    lastPress.current = {left: pageX - SPOT_SIZE / 2, top: pageY - SPOT_SIZE / 2};
    return false;
  };

  const coverLastPress = () => setSpot(lastPress.current && {...lastPress.current});

  useEffect(() => {
    let page = navigationRef.getCurrentRoute()?.key;
    return navigationRef.addListener('state', () => {
      const newPage = navigationRef.getCurrentRoute()?.key;
      if (newPage !== page) coverLastPress();
      page = newPage;
    });
  }, []);

  useEffect(() => {
    const timer = setTimeout(setSpot, DOUBLE_PRESS_MS);
    return () => clearTimeout(timer);
  }, [spot]);

  // Who goes on pressing has still not looked.
  const coverLonger = () => {
    setSpot({...spot!});
    return false;
  };

  const cover = spot && <View {...leaveFocus} style={[styles.cover, spot]} onStartShouldSetResponder={coverLonger} />;

  return (
    // A browser tells of presses in a modal only by the second event, phones of none by it.
    <View style={styles.app} onStartShouldSetResponderCapture={remember} onPointerDown={remember}>
      <SecondPress value={{coverLastPress, cover}}>{children}</SecondPress>
      {cover}
    </View>
  );
}

const styles = StyleSheet.create({
  app: {flex: 1},
  cover: {position: 'absolute', width: SPOT_SIZE, height: SPOT_SIZE},
});
