import {FontTypes, RadioButton, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

export interface RadioListOption<Value = string | number> {
  label: string;
  value: Value;
  isSelected: boolean;
  /** Drawn before the label. */
  icon?: ReactNode;
}

interface RadioListItemProps {
  item: Omit<RadioListOption, 'value'>;
  onPress: () => void;
}

export function RadioListItem({item, onPress}: RadioListItemProps) {
  const {label, isSelected, icon} = item;
  const {style} = useThemedStyleAdapter(radioListItemStyles);

  return (
    // The radio speaks for the row, so that readers and the tab key meet one control.
    <TouchableOpacity accessible={false} focusable={false} style={style.row} onPress={onPress}>
      {icon}
      <View aria-hidden style={style.label}>
        <Typography fontFamily={FontTypes.NunitoSemiBold}>{label}</Typography>
      </View>
      <View style={style.radio}>
        <RadioButton accessibilityLabel={label} selected={!isSelected} onPressRadioButton={onPress} />
      </View>
    </TouchableOpacity>
  );
}

const radioListItemStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', gap: spacing.m, paddingVertical: spacing.s},
    label: {flex: 1},
    // Takes back the room that the kit keeps for the radio's text.
    radio: {marginRight: -12, marginTop: 4},
  });
