/*
 * Draws one tab of the calendar strip as two nested boxes: an outer Pressable that takes the
 * press, and an inner card that shows the label. The selected flag sets the accessibility state,
 * the white background and the bold font together, so they cannot disagree.
 */
import {resPx, Typography, TypographyFontWeight, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pressable, StyleSheet, View} from 'react-native';

interface CalendarTabCardProps {
  label: string;
  width?: number;
  selected: boolean;
  onPress?: () => void;
}

/** As high as the strip, so that a thumb hits it; the card that is drawn is lower. */
export function CalendarTabCard({label, width = resPx(76), selected, onPress}: CalendarTabCardProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <Pressable
      role="tab"
      aria-selected={selected}
      onPress={onPress}
      style={[style.target, {width}]}
      testID="calendar-tab-card"
    >
      <View style={[style.card, selected && style.selectedCard]}>
        <Typography
          variant="xs"
          numberOfLines={1}
          fontWeight={selected ? TypographyFontWeight.Bold : TypographyFontWeight.Normal}
        >
          {label}
        </Typography>
      </View>
    </Pressable>
  );
}

function createStyles({colors, corners}: TallimoTheme) {
  // The card's margins lie inside the target's width: at the default of 76 the drawn card is 76 -
  // 2 * 2 = 72 wide, counted before resPx.
  return StyleSheet.create({
    target: {height: '100%', justifyContent: 'center'},
    card: {
      height: resPx(24),
      marginHorizontal: resPx(2),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: corners.s,
    },
    selectedCard: {backgroundColor: colors.neutrals.white},
  });
}
