/*
 * Lays out the dashboard's cards from a map that may lack some of them. Sales stand beside
 * earnings, expenses have a row of their own, and employees stand beside tips. A press on a card
 * records an analytics event and then opens the detail that belongs to its id.
 */
import {useNavigation} from '@react-navigation/native';
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet, View, type ViewStyle} from 'react-native';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {EventNames} from '@/modules/core/tables/eventNames';
import {StatInfoCard} from '@/modules/Statistics/components/StatInfoCard';
import {StatsEnum, type Stat} from '@/modules/Statistics/types';

/**
 * Looked up by StatsEnum, so a new member needs an entry here. The const assertion keeps the
 * routes as literal names and not as plain strings, which lets navigate check them.
 */
const details = {
  sales: {eventName: EventNames.appStatisticsTotalSales, route: 'StatisticsSales'},
  earnings: {eventName: EventNames.appStatisticsEarnings, route: 'StatisticsEarnings'},
  expenses: {eventName: EventNames.appStatisticsTotalExpenses, route: 'StatisticsExpenses'},
  employees: {eventName: EventNames.appStatisticsEmployeeSales, route: 'StatisticsEmployees'},
  tips: {eventName: EventNames.appStatisticsTips, route: 'StatisticsTips'},
} as const;

/** The cards that there are, each in its place. */
export function StatsGrid({statsMap}: {statsMap: Partial<Record<StatsEnum, Stat>>}) {
  const {style} = useThemedStyleAdapter(createStyles);
  const {formatCurrency} = useFormatCurrency();
  const navigation = useNavigation();

  const renderCard = (id: StatsEnum, cardStyle?: ViewStyle) => {
    const stat = statsMap[id];
    // A card that isn't there leaves no frame behind. Without sales, earnings move to the left of
    // the row.
    if (!stat) return null;
    const {eventName, route} = details[id];

    return (
      <StatInfoCard
        title={stat.title}
        amount={formatCurrency(stat.value ?? 0)}
        description={stat.comparativeDescription}
        statTrend={stat.statTrend}
        statType={id}
        onPress={() => {
          createAnalyticsEvent({eventName});
          navigation.navigate(route);
        }}
        containerStyle={cardStyle}
        testID={`stat-card-${id}`}
      />
    );
  };

  // The rows themselves are drawn even when they hold no card, and an empty one still takes part
  // in the gaps of the grid.
  return (
    <View style={style.grid}>
      <View style={style.row}>
        {renderCard(StatsEnum.Sales, style.half)}
        {renderCard(StatsEnum.Earnings, style.half)}
      </View>
      {renderCard(StatsEnum.Expenses)}
      <View style={style.row}>
        {renderCard(StatsEnum.Employees, style.half)}
        {renderCard(StatsEnum.Tips, style.half)}
      </View>
    </View>
  );
}

/**
 * Flex shares a row evenly, and maxWidth holds a lone card at 48%, where it would otherwise
 * stretch over the whole row.
 */
const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    grid: {gap: spacing.l},
    row: {flexDirection: 'row', justifyContent: 'space-between', gap: spacing.m},
    half: {flex: 1, maxWidth: '48%'},
  });
