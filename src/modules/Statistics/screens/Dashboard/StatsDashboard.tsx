/*
 * Chooses what the dashboard shows for the state that useGetStats reports. Loading and failure go
 * to FetchStatusLayout with a view for each. Its children are either the empty view or the grid of
 * cards.
 */
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet} from 'react-native';
import {FetchStatusLayout} from '@/modules/core/design/states/FetchStatusLayout';
import {Offline} from '@/modules/core/design/states/Offline';
import {StatsEmpty} from '@/modules/Statistics/components/StatsEmpty';
import {StatsError} from '@/modules/Statistics/components/StatsError';
import {StatsDashboardSkeleton} from './StatsDashboardSkeleton';
import {StatsGrid} from './StatsGrid';
import {useGetStats} from './useGetStats';

export function StatsDashboard() {
  const {style} = useThemedStyleAdapter(createStyles);
  // Being offline is passed on as an error, since the layout is given one ErrorComponent for both.
  // isOffline is asked first when that view is chosen, so it wins where both are true.
  const {statsMap, isEmpty, isLoading, isError, isOffline, refetch} = useGetStats();

  return (
    <FetchStatusLayout
      isLoading={isLoading}
      isError={isError || isOffline}
      refetch={refetch}
      containerStyle={style.content}
      LoadingComponent={<StatsDashboardSkeleton />}
      ErrorComponent={isOffline ? <Offline onPress={refetch} /> : <StatsError withPadding onPress={refetch} />}
    >
      {isEmpty ? <StatsEmpty /> : <StatsGrid statsMap={statsMap} />}
    </FetchStatusLayout>
  );
}

const createStyles = ({spacing}: TallimoTheme) => StyleSheet.create({content: {padding: spacing.m}});
