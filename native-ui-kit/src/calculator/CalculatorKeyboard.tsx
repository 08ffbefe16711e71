import {StyleSheet, View} from 'react-native';
import type {IconName} from '../icons/Icon';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {CalculatorButton} from './CalculatorButton';
import type {CalculatorMethods} from './useCalculator';

interface CalculatorKeyboardProps extends Omit<CalculatorMethods, 'calculate'> {
  testID?: string;
}

interface Key {
  face: string;
  sends?: string;
  icon?: IconName;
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
  const operator = (face: string, icon: IconName, name: string): Key => ({
    face,
    icon,
    color: yellow,
    testID: name,
    onPress: btnAction,
  });

  const rows: Key[][] = [
    [
      {face: 'C', icon: 'ClearBtnIcon', color: gray, testID: 'clear', onPress: btnClear},
      {face: 'del', icon: 'DeleteBtnIcon', color: gray, testID: 'del', onPress: btnDelete},
      {face: '%', icon: 'PercentageBtnIcon', color: yellow, testID: 'percentage', onPress: btnPercentage},
      operator('/', 'DivideBtnIcon', 'divide'),
    ],
    [digit('7', 'seven'), digit('8', 'eight'), digit('9', 'nine'), operator('*', 'MultiplyBtnIcon', 'multiply')],
    [digit('4', 'four'), digit('5', 'five'), digit('6', 'six'), operator('-', 'SubtractBtnIcon', 'subtract')],
    [digit('1', 'one'), digit('2', 'two'), digit('3', 'three'), operator('+', 'AddBtnIcon', 'add')],
    [
      digit('0', 'zero'),
      digit('000', 'triple-zero'),
      {face: '.', sends: decimalSeparator, testID: 'decimal-separator', onPress: generateNumber},
      {face: '=', icon: 'EqualBtnIcon', color: style.equal.color, testID: 'equal', onPress: btnEqual},
    ],
  ];

  return (
    <View style={style.keyboard}>
      {rows.map((keys) => (
        <View key={keys[0].face} style={style.row}>
          {keys.map((key) => (
            <CalculatorButton
              key={key.face}
              textToRenderBtn={key.face}
              textToRenderInput={key.sends}
              iconName={key.icon}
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
    keyboard: {paddingTop: spacing.m, paddingBottom: spacing.xs, paddingHorizontal: spacing.xs},
    row: {flexDirection: 'row', justifyContent: 'space-between'},
    editing: {color: colors.neutrals.gray_300},
    operator: {color: colors.primary.primary_100},
    equal: {color: colors.tertiary.tertiary_600},
  });
}
