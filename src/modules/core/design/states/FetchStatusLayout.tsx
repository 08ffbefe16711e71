import {useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ComponentType, ReactNode} from 'react';
import {RefreshControl, ScrollView, StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {GenericError} from './GenericError';
import {LoadingSpinner} from './LoadingSpinner';

interface FetchStatusLayoutProps {
  isLoading?: boolean;
  isError?: boolean;
  /** Tries again after an error, and when the content is pulled down. */
  refetch?: () => void;
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  loadingStyle?: StyleProp<ViewStyle>;
  /** Holds the content in place of a scroll view, and then it can't be pulled down. */
  ContainerComponent?: ComponentType<{style?: StyleProp<ViewStyle>; children?: ReactNode}>;
  ErrorComponent?: ReactNode;
  LoadingComponent?: ReactNode;
}

/** Shows the content once it is there, and until then how its loading goes. */
export function FetchStatusLayout({
  isLoading,
  isError,
  refetch,
  children,
  containerStyle,
  loadingStyle,
  ContainerComponent = ScrollView,
  ErrorComponent,
  LoadingComponent,
}: FetchStatusLayoutProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const contentStyle = [style.content, containerStyle];

  if (isLoading) return LoadingComponent ?? <LoadingSpinner containerStyle={loadingStyle} />;
  if (isError) return ErrorComponent ?? <GenericError onPress={refetch} />;
  if (ContainerComponent !== ScrollView) {
    return <ContainerComponent style={contentStyle}>{children}</ContainerComponent>;
  }

  return (
    <ScrollView
      contentContainerStyle={contentStyle}
      refreshControl={refetch && <RefreshControl refreshing={false} onRefresh={refetch} />}
    >
      {children}
    </ScrollView>
  );
}

const createStyles = ({colors}: TallimoTheme) =>
  StyleSheet.create({content: {flexGrow: 1, backgroundColor: colors.neutrals.gray_100}});
