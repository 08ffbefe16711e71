/*
 * Chooses between the whole page, content above and buttons below, and one replacement for all of
 * it while the transaction is loading, failed to load or is gone. The buttons exist only in the
 * first case, so none can be pressed on a page that has nothing to show.
 */
import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {FetchStatusLayout} from '@/modules/core/design/states/FetchStatusLayout';
import {BottomActionsContainer} from '@/modules/Transactions/components/BottomActionsContainer';
import {MissingTransaction} from '@/modules/Transactions/components/MissingTransaction';

interface LayoutProps {
  isLoading: boolean;
  isError: boolean;
  isGone: boolean;
  refetch: () => void;
  footerActions: ReactNode;
  children: ReactNode;
}

export function Layout({isLoading, isError, isGone, refetch, footerActions, children}: LayoutProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  // Loading wins over an error: `isError` is passed on as "not loading", so it is false during a
  // load even if the last attempt failed, and true for a gone transaction too.
  if (isLoading || isError || isGone) {
    return <MissingTransaction isGone={isGone} isError={!isLoading} refetch={refetch} />;
  }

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
