import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit/theme';
import {Typography} from 'native-ui-kit/typography';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {SummaryRow, SummarySection} from './useFormattedSummaryAlert';

interface SummaryDetailsProps {
  sections: SummarySection[];
  totalRow?: SummaryRow & {color?: string};
  /** In plain black, for the picture to share. */
  isReceipt?: boolean;
  /** Stands above the sections. */
  children?: ReactNode;
  testID?: string;
}

export function SummaryDetails({
  sections,
  totalRow,
  isReceipt = false,
  children,
  testID = 'summary-details',
}: SummaryDetailsProps) {
  const {style} = useThemedStyleAdapter(createStyles, {isReceipt});
  const figureWeight = isReceipt ? undefined : '800';

  const renderRow = ({label, amount, color}: SummaryRow & {color?: string}, rowID: string, isTotal = false) => (
    <View style={[style.row, isTotal && style.total]} testID={rowID}>
      <Typography fontWeight={isTotal ? figureWeight : undefined} textStyle={style.label} testID={`${rowID}-col-0`}>
        {label}
      </Typography>
      <Typography fontWeight={figureWeight} color={color} textStyle={style.amount} testID={`${rowID}-col-1`}>
        {amount}
      </Typography>
    </View>
  );

  return (
    <View style={style.card} testID={`${testID}-container`}>
      {children}
      {sections.map((section) => (
        <View key={section.key}>
          <Typography role="heading" aria-level={2} fontWeight="800">
            {section.title}
          </Typography>
          {section.subtitle && (
            <Typography variant="s" textStyle={style.subtitle}>
              {section.subtitle}
            </Typography>
          )}
          {renderRow(section, `${section.key}-row-0`)}
        </View>
      ))}
      {totalRow && renderRow(totalRow, `${testID}-total-row-row-0`, true)}
    </View>
  );
}

const createStyles = ({colors, corners, spacing, isReceipt}: TallimoTheme & {isReceipt: boolean}) =>
  StyleSheet.create({
    card: {
      gap: spacing.m,
      padding: isReceipt ? 0 : spacing.m,
      borderRadius: corners.l,
      backgroundColor: colors.neutrals.white,
    },
    subtitle: {color: colors.neutrals.gray_700},
    // A long amount goes below its label, still at the right.
    row: {flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.s, marginTop: spacing.xxxs},
    label: {flexGrow: 1},
    amount: {marginLeft: 'auto', textAlign: 'right'},
    total: {marginTop: 0, paddingTop: spacing.s, borderTopWidth: 1, borderTopColor: colors.neutrals.gray_500},
  });
