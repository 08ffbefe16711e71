/*
 * Draws summary figures as a card: the children first, then titled sections of table rows, then a
 * total. The sheet and the receipt both use it, the receipt with a style that takes the padding
 * away.
 */
import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {Table, type SummarySection, type TableRow} from '@/modules/Alerts/components/Table';

interface SummaryDetailsProps {
  /**
   * The key of a section serves as its React key and as the test ID of its rows, so it has to be
   * unique within the list.
   */
  sections: SummarySection[];
  /**
   * A row without columns counts as no total and is not drawn.
   */
  totalRow?: TableRow;
  style?: StyleProp<ViewStyle>;
  /** Stands above the sections. */
  children?: ReactNode;
  testID?: string;
}

export function SummaryDetails({
  sections,
  totalRow,
  style: customStyle,
  children,
  testID = 'summary-details',
}: SummaryDetailsProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  // The caller's style comes last and so wins over the card's. Without sections their container is
  // left out, since even an empty one would add a gap between the children and the total.
  return (
    <View style={[style.card, customStyle]} testID={`${testID}-container`}>
      {children}
      {sections.length > 0 && (
        <View style={style.sections} testID={testID}>
          {sections.map(({key, title, subtitle, data}) => (
            <View key={key}>
              <Typography role="heading" aria-level={2} fontWeight="800">
                {title}
              </Typography>
              {subtitle && (
                <Typography variant="s" textStyle={style.subtitle}>
                  {subtitle}
                </Typography>
              )}
              {data.map((row, index) => (
                <Table.Row key={index} row={row} index={index} testTableID={key} />
              ))}
            </View>
          ))}
        </View>
      )}
      {totalRow && totalRow.cols.length > 0 && (
        <Table.Row row={totalRow} index={0} testTableID={`${testID}-total-row`} />
      )}
    </View>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    card: {gap: spacing.m, padding: spacing.m, borderRadius: corners.l, backgroundColor: colors.neutrals.white},
    sections: {gap: spacing.m},
    subtitle: {color: colors.neutrals.gray_700},
  });
