/*
 * Puts the Home page into a scroll view that can be pulled down, and switches its content between
 * skeleton and layout. `useIsHomeLoading` covers the wait for the first answer, `useHomeRefresh`
 * the one after a pull. During either, `SDUIHomeManager` is unmounted, so state held in its
 * sections starts anew afterwards.
 */
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {RefreshControl, ScrollView, StyleSheet} from 'react-native';
import {HomeSkeletonLoader} from '@/modules/HomeV2/components/HomeSkeletonLoader';
import {SDUIHomeManager} from './SDUIHomeManager';
import {useHomeRefresh} from './useHomeRefresh';
import {useIsHomeLoading} from './useIsHomeLoading';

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
