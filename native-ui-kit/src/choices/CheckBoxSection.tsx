/*
 * Puts a check box and its text in one row and keeps the tick itself, so it works with or without
 * a parent that stores the value. Presses on the box and on plain text go through the same toggle.
 */
import {useId, useState, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {Typography} from '../typography/Typography';
import {CheckBoxV2, type CheckBoxV2Props} from './CheckBoxV2';

interface CheckBoxSectionProps extends Omit<CheckBoxV2Props, 'checked' | 'onPress'> {
  text?: ReactNode;
  value?: boolean;
  onChange?: (isTicked: boolean) => void;
}

export function CheckBoxSection({
  text,
  value = false,
  onChange,
  containerStyle,
  ...checkBoxProps
}: CheckBoxSectionProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  // Links the box to its text when that is a node, which can't be used as a label string.
  const textId = useId();
  const [isTicked, setIsTicked] = useState(value);
  const [lastValue, setLastValue] = useState(value);
  // Follows the parent during render, but only when value really changes. If value stays false, a
  // tick made by the user remains; once it goes from false to true or back, the tick is set to it.
  if (value !== lastValue) {
    setLastValue(value);
    setIsTicked(value);
  }

  // The parent is told the new state, not the old one.
  const toggle = () => {
    setIsTicked(!isTicked);
    onChange?.(!isTicked);
  };

  // A text with links in it is pressed for those.
  const isPressable = typeof text === 'string' && !checkBoxProps.disabled;

  return (
    <View style={[style.row, containerStyle]}>
      <CheckBoxV2
        accessibilityLabel={typeof text === 'string' ? text : undefined}
        aria-labelledby={typeof text === 'string' ? undefined : textId}
        {...checkBoxProps}
        checked={isTicked}
        onPress={toggle}
        containerStyle={style.checkBox}
      />
      <Typography variant="s" nativeID={textId} onPress={isPressable ? toggle : undefined} textStyle={style.text}>
        {text}
      </Typography>
    </View>
  );
}

function createStyles({spacing}: TallimoTheme) {
  return StyleSheet.create({
    row: {
      width: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: spacing.s,
    },
    checkBox: {paddingVertical: spacing.s, paddingRight: spacing.xs},
    text: {flex: 1},
  });
}
