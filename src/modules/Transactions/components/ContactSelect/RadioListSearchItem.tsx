import {FontTypes, RadioButton, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {memo} from 'react';
import {StyleSheet} from 'react-native';

interface RadioListSearchItemProps {
  label: string;
  value: string;
  isSelected: boolean;
  onSelect: (value: string) => void;
}

export const RadioListSearchItem = memo(function RadioListSearchItem({
  label,
  value,
  isSelected,
  onSelect,
}: RadioListSearchItemProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <RadioButton
      text={label}
      selected={!isSelected}
      onPressRadioButton={() => onSelect(value)}
      customMainContainer={style.row}
      customRadioButtonText={style.label}
    />
  );
});

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {paddingVertical: spacing.s},
    label: {fontFamily: FontTypes.NunitoSemiBold},
  });
