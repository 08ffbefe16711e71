import {useState, type ReactNode} from 'react';
import {StyleSheet, View, type NativeSyntheticEvent, type ViewProps} from 'react-native';
import {BottomOffCanvasModal} from '../overlays/BottomOffCanvasModal';
import {resPx} from '../theme/sizes';
import {useAnnouncement} from '../typography/useAnnouncement';
import {CalculatorInput, type CalculatorDisplay} from './CalculatorInput';
import {CalculatorKeyboard} from './CalculatorKeyboard';
import {FittingText} from './FittingText';
import {typeKey} from './typeKey';
import type {CalculatorMethods} from './useCalculator';

interface CalculatorProps extends CalculatorDisplay {
  methods: CalculatorMethods;
  testID?: string;
  /** Takes the place of the amount field; the keyboard then opens through `showKeyboard`. */
  customInput?: ReactNode;
  showKeyboard?: boolean;
  onClose?: () => void;
}

type KeyPress = NativeSyntheticEvent<{key: string; ctrlKey?: boolean; metaKey?: boolean; altKey?: boolean}>;

/** An amount field that opens a calculator. */
export function Calculator({
  methods,
  testID = 'calculator',
  customInput,
  showKeyboard = false,
  onClose,
  ...display
}: CalculatorProps) {
  const [isOpen, setIsOpen] = useState(false);
  const isVisible = isOpen || showKeyboard;

  const close = () => {
    setIsOpen(false);
    methods.calculate();
    onClose?.();
  };

  // Hears the keyboard's keys too, whose modal belongs to this view.
  const keyProps = {
    onKeyDown: (event: KeyPress) => {
      const {key, ctrlKey, metaKey, altKey} = event.nativeEvent;
      // The closed field opens with the first digit.
      if (!isVisible && (customInput || !/^[\d.,]$/.test(key))) return;
      if (ctrlKey || metaKey || altKey) return;
      if (!typeKey(key, methods, close)) return;
      event.preventDefault();
      if (!isVisible) setIsOpen(true);
    },
  } as ViewProps;

  return (
    <View testID={testID} {...keyProps}>
      {customInput ?? <CalculatorInput {...display} selected={isVisible} openModal={() => setIsOpen(!isOpen)} />}
      {isVisible && (
        <BottomOffCanvasModal
          hasHeader={false}
          accessibilityLabel={display.inputLabel}
          backdropColor="transparent"
          onBackdropPress={close}
          onBackButtonPress={close}
          customContainerStyles={styles.sheet}
          testID={`modal-keyboard-${testID}`}
        >
          <Expression text={display.numberText} />
          <CalculatorKeyboard {...methods} btnEqual={close} />
        </BottomOffCanvasModal>
      )}
    </View>
  );
}

/** Shown again here, as the keyboard may cover the field. */
function Expression({text}: {text?: string}) {
  return (
    <View {...useAnnouncement(text, {onlyChanges: true})} style={styles.expression}>
      <FittingText variant="xl" fontWeight="800">
        {text}
      </FittingText>
    </View>
  );
}

const styles = StyleSheet.create({
  // Without a dimmed page behind it, the shadow sets the keyboard apart.
  sheet: {flexShrink: 1, padding: 0, boxShadow: '0px -2px 16px rgba(26, 39, 50, 0.12)'},
  expression: {alignItems: 'flex-end', paddingTop: resPx(16), paddingHorizontal: resPx(24)},
});
