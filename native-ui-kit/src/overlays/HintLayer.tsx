import {createContext, use, useLayoutEffect, useState, type ReactElement, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {IN_WINDOW} from '../layout/inWindow';
import {pressWitness} from './anyPress';

/** Draws a hint until the returned function is called. */
type ShowHint = (hint: ReactElement) => () => void;

const HintLayerContext = createContext<ShowHint>(() => () => {});

/** Goes around all pages. Hints are drawn above them and keep nobody from what lies under them. */
export function HintLayer({children}: {children: ReactNode}) {
  const [hints, setHints] = useState<ReactElement[]>([]);
  const [showHint] = useState<ShowHint>(() => (hint: ReactElement) => {
    setHints((shown) => [...shown, hint]);
    return () => setHints((shown) => shown.filter((other) => other !== hint));
  });

  return (
    <HintLayerContext value={showHint}>
      <View style={styles.pages} {...pressWitness}>
        {children}
        <View style={styles.layer}>
          {hints.map((hint, index) => (
            <View key={index}>{hint}</View>
          ))}
        </View>
      </View>
    </HintLayerContext>
  );
}

/** Draws its only child in the `HintLayer`. */
export function InHintLayer({children}: {children: ReactElement}) {
  const showHint = use(HintLayerContext);
  useLayoutEffect(() => showHint(children), [showHint, children]);
  return null;
}

const styles = StyleSheet.create({
  pages: {flex: 1},
  layer: {
    ...StyleSheet.absoluteFill,
    // Places are measured in the window.
    position: IN_WINDOW,
    pointerEvents: 'none',
  },
});
