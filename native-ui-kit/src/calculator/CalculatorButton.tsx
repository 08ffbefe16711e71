import {StyleSheet, TouchableOpacity, View, type TouchableOpacityProps} from 'react-native';
import {Icon, type IconName} from '../icons/Icon';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {Typography, type TypographyProps} from '../typography/Typography';

interface CalculatorButtonProps extends Omit<TouchableOpacityProps, 'onPress'> {
  textToRenderBtn: string;
  /** Sent instead of the text on the key. */
  textToRenderInput?: string;
  iconName?: IconName;
  fontColor?: string;
  backgroundColor?: string;
  fontSize?: TypographyProps['variant'];
  onPress: (key: string) => void;
}

export function CalculatorButton({
  textToRenderBtn,
  textToRenderInput = textToRenderBtn,
  iconName,
  fontColor,
  backgroundColor = 'transparent',
  fontSize = 'xl',
  testID = 'calculator-button-test-id',
  onPress,
  ...touchableProps
}: CalculatorButtonProps) {
  const {style} = useThemedStyleAdapter(createStyles, {backgroundColor});

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={textToRenderBtn}
      {...touchableProps}
      onPress={() => onPress(textToRenderInput)}
      style={style.key}
      testID={testID}
    >
      <View style={style.disc}>
        {iconName ? (
          <Icon name={iconName} />
        ) : (
          <Typography variant={fontSize} color={fontColor}>
            {textToRenderBtn}
          </Typography>
        )}
      </View>
    </TouchableOpacity>
  );
}

function createStyles({corners, backgroundColor}: TallimoTheme & {backgroundColor: string}) {
  return StyleSheet.create({
    key: {width: resPx(90), height: '100%', flexShrink: 1, alignItems: 'center', justifyContent: 'center'},
    disc: {
      width: resPx(48),
      height: resPx(48),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: corners.xxl,
      backgroundColor,
    },
  });
}
