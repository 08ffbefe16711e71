import type {UseQueryResult} from '@tanstack/react-query';
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactElement} from 'react';
import {useTranslation} from 'react-i18next';
import {FlatList, Platform, StyleSheet, View, type FlatListProps} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {Divider} from '@/modules/core/design/Divider';
import {Offline} from '@/modules/core/design/states/Offline';
import {useStatisticsQueryParams} from '@/modules/Statistics/hooks/useStatisticsQueryParams';
import {StatisticsDateFilter} from './StatisticsDateFilter';
import {StatisticsDetailSkeleton} from './StatisticsDetailSkeleton';
import {StatsError} from './StatsError';

interface StatisticsListProps<Row> extends Pick<FlatListProps<Row>, 'data' | 'keyExtractor' | 'renderItem' | 'testID'> {
  query: UseQueryResult;
  /** Nothing was recorded in the chosen days. */
  isEmpty: boolean;
  /** Stands above the rows. */
  header: ReactElement;
  /** Stands in place of everything while `isEmpty`. */
  emptyView: ReactElement;
  /** Stands below the header where a total has no rows. */
  noRowsView?: ReactElement;
}

/** The frame of every detail screen: the days, a total, and the rows that make it up. */
export function StatisticsList<Row>({
  query,
  isEmpty,
  header,
  emptyView,
  noRowsView,
  ...listProps
}: StatisticsListProps<Row>) {
  const {t} = useTranslation();
  const {style} = useThemedStyleAdapter(createStyles);
  const {isConnected} = useInternetConnection();
  const {startDate, endDate} = useStatisticsQueryParams().params;
  const {isPending, isFetching, isSuccess, refetch} = query;

  const renderPlaceholder = () => {
    if (!isConnected && !isSuccess) return <Offline onPress={refetch} />;
    if (isPending || (!isSuccess && isFetching)) return <StatisticsDetailSkeleton />;
    if (!isSuccess) return <StatsError onPress={refetch} />;
    return isEmpty ? emptyView : noRowsView;
  };

  return (
    <StatisticsDateFilter>
      <FlatList
        // Other days begin at the top.
        key={`${startDate}-${endDate}`}
        {...listProps}
        {...(Platform.OS === 'web' && {tabIndex: 0, role: 'region', 'aria-label': t('welcome.statistics.title')})}
        refreshing={false}
        onRefresh={refetch}
        ListHeaderComponent={isSuccess && !isEmpty ? header : null}
        ListEmptyComponent={renderPlaceholder()}
        ListFooterComponent={listProps.data?.length ? <View style={style.end} /> : null}
        ItemSeparatorComponent={Divider}
        style={style.list}
        contentContainerStyle={style.content}
      />
    </StatisticsDateFilter>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    // Nothing in it can be pressed, so that keyboards scroll it as a whole. It fills the window, with no room for a ring.
    list: {flex: 1, outlineOffset: -3, backgroundColor: colors.neutrals.gray_100},
    content: {flexGrow: 1, padding: spacing.m, paddingBottom: spacing.xxl},
    end: {
      height: corners.m,
      borderBottomLeftRadius: corners.m,
      borderBottomRightRadius: corners.m,
      backgroundColor: colors.neutrals.white,
    },
  });
