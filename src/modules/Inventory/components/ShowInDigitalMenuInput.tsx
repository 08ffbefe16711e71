/*
 * Binds a form's boolean `isVisible` to a card that can be pressed as a whole or by its checkbox.
 * Both presses run the same `toggle`, which writes the opposite value to the form. The new value
 * comes back through `useField` and sets the checkbox and the colour of the border, so the card
 * keeps no state of its own.
 */
import {CheckBoxV2, Icon, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import type {Control, FieldValues} from 'react-hook-form';
import {Pressable, StyleSheet, View} from 'react-native';
import {useField, type FieldOf} from '@/modules/core/forms/useField';

interface ShowInDigitalMenuInputProps<Values extends FieldValues, Output> {
  control: Control<Values, unknown, Output>;
  title: string;
  subtitle: string;
}

/** Whether customers see a product or a category in the shop's online menu. */
export function ShowInDigitalMenuInput<Values extends FieldValues & {isVisible: boolean}, Output>({
  control,
  title,
  subtitle,
}: ShowInDigitalMenuInputProps<Values, Output>) {
  // `Values` is still open here, so TypeScript can't work out that `isVisible` is a valid field
  // name, although the constraint demands such a field; hence the cast.
  const name = 'isVisible' as FieldOf<boolean, Values, Output>['name'];
  const {value: isVisible, onChange} = useField({control, name});
  // Goes by the value of the current render: with `isVisible` true, a press writes false.
  const toggle = () => onChange(!isVisible);

  return (
    <ShowInDigitalMenuCard title={title} subtitle={subtitle} isActive={isVisible} onPress={toggle}>
      <CheckBoxV2 accessibilityLabel={title} checked={isVisible} onPress={toggle} checkBoxStyle={boxStyle} />
    </ShowInDigitalMenuCard>
  );
}

/**
 * Takes away the checkbox's outer margins, so that the card's own gap and padding set the
 * distances.
 */
const boxStyle = {marginTop: 0, marginRight: 0};

interface ShowInDigitalMenuCardProps {
  title: string;
  subtitle: string;
  isActive: boolean;
  onPress: () => void;
  /** The control that speaks for the card. */
  children: ReactNode;
}

/**
 * The card as a pressable is kept from screen readers and from the tab order, so that they meet
 * one control, the checkbox in `children`, and not two that do the same. Touches on the rest of
 * the card still reach `onPress`.
 */
function ShowInDigitalMenuCard({title, subtitle, isActive, onPress, children}: ShowInDigitalMenuCardProps) {
  const {style} = useThemedStyleAdapter(createStyles, {isActive});

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={style.card}>
      <Icon name="ShopIcon" width={resPx(24)} height={resPx(24)} />
      <View style={style.texts}>
        <Typography fontWeight="800" numberOfLines={1}>
          {title}
        </Typography>
        <Typography variant="s" textStyle={style.subtitle}>
          {subtitle}
        </Typography>
      </View>
      {children}
    </Pressable>
  );
}

function createStyles({colors, corners, spacing, isActive}: TallimoTheme & {isActive: boolean}) {
  const {white, gray_500, gray_800} = colors.neutrals;

  return StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.s,
      padding: spacing.s,
      borderWidth: 2,
      borderRadius: corners.l,
      borderColor: isActive ? colors.semantic.success.success_500 : gray_500,
      backgroundColor: white,
    },
    texts: {flex: 1},
    subtitle: {color: gray_800},
  });
}
