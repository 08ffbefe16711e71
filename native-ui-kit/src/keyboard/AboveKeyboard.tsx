/*
 * Pads the foot of a view by the height that `useCoveredHeight` finds covered, and tells the views
 * inside through context that they are lifted already. Each new layout measures again.
 */
import {useContext, useRef} from 'react';
import {View, type ViewProps} from 'react-native';
import {AboveKeyboardContext, useCoveredHeight} from './useCoveredHeight';

export interface AboveKeyboardProps extends Omit<ViewProps, 'onLayout'> {
  enabled?: boolean;
}

/** Ends its content where the keyboard begins, wherever it stands itself. */
export function AboveKeyboard({enabled = true, style, children, ...viewProps}: AboveKeyboardProps) {
  // Passed on below, so a disabled view within a lifted one doesn't make its children lift
  // themselves.
  const isLifted = useContext(AboveKeyboardContext);
  const frameRef = useRef<View>(null);
  const {coveredHeight, measureAgain} = useCoveredHeight(frameRef, enabled);

  return (
    <View
      {...viewProps}
      ref={frameRef}
      style={[style, coveredHeight > 0 && {paddingBottom: coveredHeight}]}
      onLayout={measureAgain}
    >
      <AboveKeyboardContext value={isLifted || enabled}>{children}</AboveKeyboardContext>
    </View>
  );
}
