/*
 * Shows the total of a detail screen as a card and, when a title is given, a grey band that names
 * the rows below. The card gets no onPress, so it can't be pressed. Money is formatted here,
 * because the card takes its amount as text.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View} from 'react-native';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import type {Stat} from '@/modules/Statistics/types';
import {StatInfoCard} from './StatInfoCard';

interface StatsDetailHeaderProps {
  /**
   * A missing value is written as zero. Stats from useHeaderStat carry no id, and their trend icon
   * is then that of Sales.
   */
  data: Stat;
  /** Names the rows below. */
  title?: string;
  testID?: string;
}

/** The total of a detail screen, and the head of the rows that make it up. */
export function StatsDetailHeader({data, title, testID = 'sales-detail-header'}: StatsDetailHeaderProps) {
  const {formatCurrency} = useFormatCurrency();

  return (
    <View testID={testID}>
      <StatInfoCard
        title={data.title}
        amount={formatCurrency(data.value ?? 0)}
        description={data.comparativeDescription}
        statTrend={data.statTrend}
        statType={data.id}
        containerStyle={styles.card}
      />
      {title ? <RowsTitle title={title} /> : null}
    </View>
  );
}

/**
 * Rounded at the top only, because the footer of StatisticsList rounds the bottom of the same
 * panel.
 */
export function RowsTitle({title}: {title: string}) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.band}>
      <Typography role="heading" fontWeight="800">
        {title}
      </Typography>
    </View>
  );
}

/**
 * Takes nothing from the theme, so it is made once for the module.
 */
const styles = StyleSheet.create({card: {minHeight: resPx(100)}});

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    band: {
      marginTop: spacing.m,
      padding: spacing.s,
      borderTopLeftRadius: corners.m,
      borderTopRightRadius: corners.m,
      backgroundColor: colors.neutrals.gray_300,
    },
  });
