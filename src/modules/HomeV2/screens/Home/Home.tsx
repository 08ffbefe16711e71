import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit/theme';
import {RefreshControl, ScrollView, StyleSheet} from 'react-native';
import {HomeSkeletonLoader} from '@/modules/HomeV2/components/HomeSkeletonLoader';
import {useHomeRefresh} from '@/modules/HomeV2/hooks/useHomeRefresh';
import {useIsHomeLoading} from '@/modules/HomeV2/hooks/useIsHomeLoading';
import {SDUIHomeManager} from './SDUIHomeManager';

export function Home({testID = 'home-page'}: {testID?: string}) {
  const {isHomeLoading} = useIsHomeLoading();
  const {isRefetching, refetchByUser} = useHomeRefresh();
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl refreshing={isRefetching} onRefresh={refetchByUser} />}
      contentContainerStyle={style.content}
      testID={testID}
    >
      {isHomeLoading || isRefetching ? <HomeSkeletonLoader testID={`${testID}-loading`} /> : <SDUIHomeManager />}
    </ScrollView>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({content: {flexGrow: 1, gap: spacing.s, paddingVertical: spacing.m}});
