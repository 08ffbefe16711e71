import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {FetchStatusLayout} from '@/modules/core/design/states/FetchStatusLayout';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {LoadingSpinner} from '@/modules/core/design/states/LoadingSpinner';
import {Offline} from '@/modules/core/design/states/Offline';
import {BottomActionsContainer} from '@/modules/Transactions/components/BottomActionsContainer';

interface LayoutProps {
  isLoading: boolean;
  isError: boolean;
  refetch: () => void;
  footerActions: ReactNode;
  children: ReactNode;
}

export function Layout({isLoading, isError, refetch, footerActions, children}: LayoutProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const {isConnected} = useInternetConnection();

  if (isLoading) return <LoadingSpinner />;
  if (isError) return isConnected ? <GenericError onPress={refetch} /> : <Offline onPress={refetch} />;

  return (
    <View style={style.page}>
      <FetchStatusLayout refetch={refetch} containerStyle={style.content}>
        {children}
      </FetchStatusLayout>
      <BottomActionsContainer>{footerActions}</BottomActionsContainer>
    </View>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.neutrals.gray_100},
    content: {gap: spacing.m, padding: spacing.m},
  });
