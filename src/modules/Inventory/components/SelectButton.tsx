import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {TouchArea} from 'native-ui-kit/layout/TouchArea';
import {Pressable, StyleSheet, View, type PressableProps} from 'react-native';

interface SelectButtonProps extends Pick<PressableProps, 'onPress' | 'onLayout'> {
  ctaText: string;
  isSelected: boolean;
  /** "checkbox" where several can be chosen at a time; otherwise they stand in a `radiogroup`. */
  role?: 'radio' | 'checkbox';
}

/** One of several choices. */
export function SelectButton({ctaText, isSelected, role = 'radio', ...pressableProps}: SelectButtonProps) {
  const {style} = useThemedStyleAdapter(selectButtonStyles, {isSelected});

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

function selectButtonStyles({colors, corners, spacing, isSelected}: TallimoTheme & {isSelected: boolean}) {
  const {neutrals, primary} = colors;

  return StyleSheet.create({
    pill: {
      alignItems: 'center',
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
