import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {TouchArea} from 'native-ui-kit/layout/TouchArea';
import {Pressable, StyleSheet, View, type PressableProps} from 'react-native';

interface SelectButtonProps extends Pick<PressableProps, 'onPress' | 'onLayout'> {
  ctaText: string;
  isSelected: boolean;
  /** In a row that scrolls: a long text is cut, so that the next choice comes into view. */
  isInRow?: boolean;
  /** "checkbox" where several can be chosen at a time; otherwise they stand in a `radiogroup`. */
  role?: 'radio' | 'checkbox';
}

/** One of several choices. */
export function SelectButton({
  ctaText,
  isSelected,
  isInRow = false,
  role = 'radio',
  ...pressableProps
}: SelectButtonProps) {
  const {style} = useThemedStyleAdapter(selectButtonStyles, {isSelected, isInRow});

  return (
    <Pressable role={role} aria-checked={isSelected} hitSlop={8} {...pressableProps}>
      <TouchArea />
      <View style={style.pill}>
        <Typography variant="s" numberOfLines={1} fontWeight={isSelected ? '800' : undefined} textStyle={style.text}>
          {ctaText}
        </Typography>
      </View>
    </Pressable>
  );
}

interface StyleValues {
  isSelected: boolean;
  isInRow: boolean;
}

function selectButtonStyles({colors, corners, spacing, isSelected, isInRow}: TallimoTheme & StyleValues) {
  const {neutrals, primary} = colors;

  return StyleSheet.create({
    pill: {
      alignItems: 'center',
      maxWidth: isInRow ? resPx(220) : undefined,
      paddingHorizontal: spacing.s,
      paddingVertical: spacing.xs,
      borderWidth: 2,
      borderRadius: corners.xl,
      borderColor: isSelected ? primary.primary_500 : neutrals.gray_500,
      backgroundColor: isSelected ? primary.primary_500 : neutrals.white,
    },
    text: {textAlign: 'center'},
  });
}
