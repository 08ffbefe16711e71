import {StyleSheet, View} from 'react-native';
import type {IconName} from '../icons/Icon';
import {leaveFocus} from '../layout/leaveFocus';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {getSpokenLabel, type SpokenLabel} from '../typography/spokenLabels';
import {CalculatorButton} from './CalculatorButton';
import type {CalculatorMethods} from './useCalculator';

interface CalculatorKeyboardProps extends Omit<CalculatorMethods, 'calculate'> {
  testID?: string;
}

interface Key {
  face: string;
  sends?: string;
  icon?: IconName;
  spoken?: SpokenLabel;
  color?: string;
  testID: string;
  onPress: (key: string) => void;
}

export function CalculatorKeyboard({
  btnClear,
  btnEqual,
  btnDelete,
  btnAction,
  btnPercentage,
  generateNumber,
  decimalSeparator,
  testID = 'calculator-keyboard-btn-test-id',
}: CalculatorKeyboardProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const gray = style.editing.color;
  const yellow = style.operator.color;

  const digit = (face: string, name: string): Key => ({face, testID: name, onPress: generateNumber});
  const operator = (face: string, icon: IconName, name: string, spoken?: SpokenLabel): Key => ({
    face,
    icon,
    spoken,
    color: yellow,
    testID: name,
    onPress: btnAction,
  });

  const rows: Key[][] = [
    [
      {face: 'C', icon: 'ClearBtnIcon', spoken: 'clearAll', color: gray, testID: 'clear', onPress: btnClear},
      {face: 'del', icon: 'DeleteBtnIcon', spoken: 'clear', color: gray, testID: 'del', onPress: btnDelete},
      {
        face: '%',
        icon: 'PercentageBtnIcon',
        spoken: 'percent',
        color: yellow,
        testID: 'percentage',
        onPress: btnPercentage,
      },
      operator('/', 'DivideBtnIcon', 'divide', 'divide'),
    ],
    [
      ...[digit('7', 'seven'), digit('8', 'eight'), digit('9', 'nine')],
      operator('*', 'MultiplyBtnIcon', 'multiply', 'multiply'),
    ],
    [
      ...[digit('4', 'four'), digit('5', 'five'), digit('6', 'six')],
      operator('-', 'SubtractBtnIcon', 'subtract', 'minus'),
    ],
    [digit('1', 'one'), digit('2', 'two'), digit('3', 'three'), operator('+', 'AddBtnIcon', 'add')],
    [
      digit('0', 'zero'),
      digit('000', 'triple-zero'),
      {face: '.', sends: decimalSeparator, testID: 'decimal-separator', onPress: generateNumber},
      {face: '=', icon: 'EqualBtnIcon', color: style.equal.color, testID: 'equal', onPress: btnEqual},
    ],
  ];

  return (
    // With the focus on a clicked key, Enter would type it again in place of "=".
    <View {...leaveFocus} style={style.keyboard}>
      {rows.map((keys, row) => (
        <View key={row} style={style.row}>
          {keys.map((key) => (
            <CalculatorButton
              key={key.face}
              textToRenderBtn={key.face}
              textToRenderInput={key.sends}
              iconName={key.icon}
              aria-label={key.spoken ? getSpokenLabel(key.spoken) : key.face}
              backgroundColor={key.color}
              onPress={key.onPress}
              testID={`${key.testID}-${testID}`}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

function createStyles({colors, spacing}: TallimoTheme) {
  return StyleSheet.create({
    // On a phone on its side the rows move together.
    keyboard: {flexShrink: 1, paddingTop: spacing.m, paddingBottom: spacing.xs, paddingHorizontal: spacing.xs},
    row: {flexShrink: 1, height: resPx(64), flexDirection: 'row', justifyContent: 'space-between'},
    editing: {color: colors.neutrals.gray_300},
    operator: {color: colors.primary.primary_100},
    equal: {color: colors.tertiary.tertiary_600},
  });
}
