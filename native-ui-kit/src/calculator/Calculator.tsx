import {useState, type ReactNode, type Ref} from 'react';
import {StyleSheet, View, type ViewProps} from 'react-native';
import {BottomOffCanvasModal} from '../overlays/BottomOffCanvasModal';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {getSpokenLabel} from '../typography/spokenLabels';
import {useAnnouncement} from '../typography/useAnnouncement';
import {CalculatorInput, type CalculatorDisplay} from './CalculatorInput';
import {CalculatorKeyboard} from './CalculatorKeyboard';
import {FittingText} from './FittingText';
import type {KeyPress} from './KeyPress';
import {typeKey} from './typeKey';
import type {CalculatorMethods} from './useCalculator';
import {useSingleEnter} from './useSingleEnter';

interface CalculatorProps extends CalculatorDisplay {
  /** The field that opens the keyboard. */
  ref?: Ref<View>;
  methods: CalculatorMethods;
  testID?: string;
  /** Takes the place of the amount field; the keyboard then opens through `showKeyboard`. */
  customInput?: ReactNode;
  showKeyboard?: boolean;
  onClose?: () => void;
}

/** An amount field that opens a calculator. */
export function Calculator({
  ref,
  methods,
  testID = 'calculator',
  customInput,
  showKeyboard = false,
  onClose,
  ...display
}: CalculatorProps) {
  const [isOpen, setIsOpen] = useState(false);
  const isVisible = isOpen || showKeyboard;
  /** The next digit takes its place. Phones say so of the text itself, browsers only of the dialog. */
  const selection = methods.startsAnew && display.numberText && `${display.numberText} ${getSpokenLabel('selected')}`;
  const skipSecondEnter = useSingleEnter(isVisible);

  const open = () => setIsOpen(true);

  const close = () => {
    setIsOpen(false);
    methods.calculate();
    onClose?.();
  };

  // Hears the keyboard's keys too, whose modal belongs to this view.
  const keyProps = {
    onKeyDownCapture: skipSecondEnter,
    onKeyDown: (event: KeyPress) => {
      const {key, ctrlKey, metaKey, altKey} = event.nativeEvent;
      // The closed field opens with the first digit.
      if (!isVisible && (customInput || !/^[\d.,]$/.test(key))) return;
      if (ctrlKey || metaKey || altKey) return;
      if (!typeKey(key, methods, close)) return;
      event.preventDefault();
      if (!isVisible) open();
    },
  } as ViewProps;

  return (
    <View testID={testID} {...keyProps}>
      {customInput ?? <CalculatorInput ref={ref} {...display} selected={isVisible} openModal={open} />}
      {isVisible && (
        <BottomOffCanvasModal
          hasHeader={false}
          accessibilityLabel={[display.inputLabel, selection].filter(Boolean).join(' ')}
          backdropColor="transparent"
          onBackdropPress={close}
          onBackButtonPress={close}
          customContainerStyles={styles.sheet}
          testID={`modal-keyboard-${testID}`}
        >
          <Expression text={display.numberText} isSelected={methods.startsAnew} />
          <CalculatorKeyboard {...methods} btnEqual={close} />
        </BottomOffCanvasModal>
      )}
    </View>
  );
}

interface ExpressionProps {
  text?: string;
  isSelected: boolean;
}

/** Shown again here, as the keyboard may cover the field. */
function Expression({text, isSelected}: ExpressionProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View {...useAnnouncement(text, {onlyChanges: true})} style={style.expression}>
      <FittingText
        variant="xl"
        fontWeight="800"
        accessibilityState={{selected: isSelected}}
        textStyle={isSelected && style.selected}
      >
        {text}
      </FittingText>
    </View>
  );
}

const styles = StyleSheet.create({
  // Without a dimmed page behind it, the shadow sets the keyboard apart.
  sheet: {flexShrink: 1, padding: 0, boxShadow: '0px -2px 16px rgba(26, 39, 50, 0.12)'},
});

const createStyles = ({colors}: TallimoTheme) =>
  StyleSheet.create({
    expression: {alignItems: 'flex-end', paddingTop: resPx(16), paddingHorizontal: resPx(24)},
    selected: {backgroundColor: colors.secondary.secondary_200},
  });
