/*
 * Lists labelled figures one below the other, each with an optional icon in front and its value at
 * the right. `SummaryList` only arranges the rows; `SummaryListItem` draws each from the item's
 * own data.
 */
import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';

interface SummaryListItemProps {
  icon?: ReactNode;
  /**
   * Also the key of the row, so two items of one list must not share a label.
   */
  label: string;
  value: string;
  /** Makes the value stand out. */
  color?: string;
}

interface SummaryListProps {
  items: SummaryListItemProps[];
  /**
   * Applied after the list's own style, so it can change the width or the gap.
   */
  style?: StyleProp<ViewStyle>;
}

/** Figures about a contact, each with its name. */
export function SummaryList({items, style: ownStyle}: SummaryListProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={[style.list, ownStyle]}>
      {items.map((item) => (
        <SummaryListItem key={item.label} {...item} />
      ))}
    </View>
  );
}

function SummaryListItem({icon, label, value, color}: SummaryListItemProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  // `color` also decides the weight: with it the value is bold at 800, without it regular at 400.
  return (
    <View style={style.row}>
      {icon}
      <Typography variant="s" textStyle={style.label}>
        {label}
      </Typography>
      <Typography variant="s" fontWeight={color ? '800' : '400'} color={color}>
        {value}
      </Typography>
    </View>
  );
}

/**
 * The label takes all the free width and so pushes the value to the end of the row.
 */
const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    list: {width: '100%', gap: spacing.s},
    row: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
    label: {flex: 1, color: colors.neutrals.gray_700},
  });
