import {CheckBoxV2, FontTypes, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {memo} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

export interface FilterOption {
  value: string;
  label: string;
  /** Tells apart people of one name. */
  detail?: string;
}

interface FilterItemProps extends FilterOption {
  isSelected: boolean;
  onToggle: (value: string) => void;
}

export const FilterItem = memo(function FilterItem({value, label, detail, isSelected, onToggle}: FilterItemProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const toggle = () => onToggle(value);

  return (
    // The box speaks for the row, so that readers and the tab key meet one control.
    <TouchableOpacity accessible={false} focusable={false} onPress={toggle} style={style.row}>
      <CheckBoxV2 accessibilityLabel={label} checked={isSelected} onPress={toggle} checkBoxStyle={style.checkBox} />
      <View style={style.texts}>
        <Typography fontFamily={FontTypes.NunitoSemiBold} numberOfLines={1}>
          {label}
        </Typography>
        {Boolean(detail) && (
          <Typography variant="s" numberOfLines={1} textStyle={style.detail}>
            {detail}
          </Typography>
        )}
      </View>
    </TouchableOpacity>
  );
});

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs, paddingVertical: spacing.xs},
    checkBox: {marginTop: 0},
    texts: {flex: 1},
    detail: {color: colors.neutrals.gray_700},
  });
