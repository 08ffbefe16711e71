import type {Ref} from 'react';
import {StyleSheet, TouchableOpacity, View, type TouchableOpacityProps} from 'react-native';
import {formatCurrency} from '../money/formatCurrency';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {FontTypes} from '../typography/tables';
import {Typography, type TypographyProps} from '../typography/Typography';
import {FittingText} from './FittingText';

export interface CalculatorDisplay {
  numberText?: string;
  result?: string | number;
  /** The result as the app writes money, in place of the calculator's own way. */
  resultText?: string;
  /** Currency code, such as "COP". */
  countryCode?: string;
  currencySymbol?: string;
  inputLabel?: string;
  infoText?: string;
  labelResult?: string;
  fontSize?: TypographyProps['variant'];
  fontWeight?: TypographyProps['fontWeight'];
  inputTextColor?: string;
  inputResultColor?: string;
  labelResultColor?: string;
  inputTextInfoColor?: string;
  showLineSeparator?: boolean;
  activeOpacity?: number;
}

interface CalculatorInputProps extends CalculatorDisplay, Omit<TouchableOpacityProps, 'style' | 'onPress'> {
  ref?: Ref<View>;
  /** The keyboard is open. */
  selected?: boolean;
  openModal?: () => void;
}

export function CalculatorInput({
  numberText,
  result,
  resultText,
  countryCode = 'COP',
  currencySymbol = '',
  inputLabel,
  infoText = '',
  labelResult,
  fontSize = 's',
  fontWeight = '800',
  inputTextColor,
  inputResultColor,
  labelResultColor,
  inputTextInfoColor,
  showLineSeparator = false,
  activeOpacity = 1,
  selected = false,
  openModal,
  testID = 'calculator-input',
  ...touchableProps
}: CalculatorInputProps) {
  const {style} = useThemedStyleAdapter(createStyles, {showLineSeparator});
  const resultColor = inputResultColor ?? style.result.color;
  const amount = resultText ?? currencySymbol + formatCurrency(Number(result), countryCode, 2);

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={[inputLabel, amount, infoText].filter(Boolean).join(' ')}
      aria-expanded={selected}
      {...touchableProps}
      activeOpacity={activeOpacity}
      onPress={openModal}
      style={style.field}
      testID={testID}
    >
      <View style={style.labelRow}>
        <View style={style.label}>
          <FittingText variant="m">{`${inputLabel ?? ''}\u00a0`}</FittingText>
          <Typography variant="s" fontFamily={FontTypes.Roboto} textStyle={style.mark}>
            *
          </Typography>
        </View>
        <FittingText
          variant={fontSize}
          fontFamily={FontTypes.Roboto700}
          color={inputTextInfoColor ?? resultColor}
          textStyle={style.shrinking}
        >
          {infoText}
        </FittingText>
      </View>
      <View style={style.expression}>
        <FittingText variant={fontSize} fontWeight={fontWeight} color={inputTextColor ?? style.expressionText.color}>
          {numberText}
        </FittingText>
      </View>
      {showLineSeparator && (
        <View style={style.lineRow}>
          <View style={style.line} />
        </View>
      )}
      <View style={style.resultRow}>
        <Typography
          variant={fontSize}
          fontFamily={FontTypes.Roboto700}
          color={labelResultColor ?? style.resultLabel.color}
        >
          {labelResult}
        </Typography>
        <Typography variant="m" fontWeight={fontWeight} color={resultColor}>
          {amount}
        </Typography>
      </View>
    </TouchableOpacity>
  );
}

function createStyles({colors, spacing, corners, showLineSeparator}: TallimoTheme & {showLineSeparator: boolean}) {
  const {white, gray_300, gray_600, gray_700, gray_800} = colors.neutrals;
  const spreadRow = {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.m,
  } as const;

  return StyleSheet.create({
    // Keeps the ring that a browser draws around it clear of the sections.
    field: {borderRadius: corners.l, outlineOffset: 2},
    labelRow: {
      ...spreadRow,
      columnGap: spacing.xs,
      paddingTop: spacing.xs,
      borderTopLeftRadius: corners.l,
      borderTopRightRadius: corners.l,
      backgroundColor: white,
    },
    label: {flexShrink: 1, flexDirection: 'row'},
    mark: {color: colors.semantic.danger_old.danger_200},
    shrinking: {flexShrink: 1},
    expression: {
      alignItems: 'flex-end',
      paddingHorizontal: spacing.m,
      paddingBottom: spacing.s,
      backgroundColor: white,
    },
    expressionText: {color: gray_700},
    lineRow: {paddingHorizontal: spacing.m, backgroundColor: white},
    line: {borderBottomWidth: 0.5, borderBottomColor: gray_600},
    resultRow: {
      ...spreadRow,
      paddingVertical: spacing.xs,
      borderBottomLeftRadius: corners.l,
      borderBottomRightRadius: corners.l,
      backgroundColor: showLineSeparator ? white : gray_300,
    },
    resultLabel: {color: gray_800},
    result: {color: colors.tertiary.tertiary_600},
  });
}
