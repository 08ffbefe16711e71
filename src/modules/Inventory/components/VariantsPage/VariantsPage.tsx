/*
 * Decides which state of a product's combinations the tab shows: loading, offline, too many,
 * failed, empty or the list itself. useGetVariants supplies the flags and the data, and
 * renderContent returns at the first flag that holds, so the order of its checks matters. Where a
 * retry is offered, it is the query's own refetch, which also serves the pull to refresh of the
 * list.
 */
import {useNavigation} from '@react-navigation/native';
import {PrimaryButton, TopAlert, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {LoadingSpinner} from '@/modules/core/design/states/LoadingSpinner';
import {Offline} from '@/modules/core/design/states/Offline';
import {BottomActionsContainer} from '@/modules/core/design/BottomActionsContainer';
import {useGetAttributesByStore} from '@/modules/Inventory/hooks/useGetAttributesByStore';
import {useGetVariants} from './useGetVariants';
import {AttributeCards} from './AttributeCards';
import {EmptyVariants} from './EmptyVariants';
import {Variants} from './Variants';

/** The tab of a product with what it comes in, and the combinations of that. */
export function VariantsPage() {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {style} = useThemedStyleAdapter(createStyles);
  const navigation = useNavigation();
  const {isConnected} = useInternetConnection();
  // What is left in product after the flags are taken out is savedAttributes and the two lists of
  // variants, which are just the props that Variants gets by the spread below.
  const {isLoading, isError, isEmpty, hasTooMany, refetch, ...product} = useGetVariants();
  // The attribute form suggests them from its first moment on.
  useGetAttributesByStore();

  // hasTooMany is read from the query's error, so it has to be checked before isError, or the
  // general error would hide the warning. isError in turn comes before isEmpty, since a first
  // request that failed has been fetched without data and counts as empty too.
  const renderContent = () => {
    if (isLoading) return isConnected ? <LoadingSpinner /> : <Offline onPress={refetch} />;
    if (hasTooMany) {
      return (
        <ScrollView contentContainerStyle={style.content}>
          <TopAlert withBorder type="warn" text={t('variants.tooMany')} />
          <AttributeCards attributes={product.savedAttributes} />
        </ScrollView>
      );
    }
    if (isError) return <GenericError onPress={refetch} />;
    if (isEmpty) return <EmptyVariants />;

    return (
      <>
        <Variants {...product} onRefresh={refetch} contentContainerStyle={style.content} />
        <BottomActionsContainer>
          <PrimaryButton
            colorScheme="SECONDARY"
            text={t('addOtherVariant')}
            onPress={() => navigation.navigate('CreateAttribute')}
          />
        </BottomActionsContainer>
      </>
    );
  };

  return <View style={style.page}>{renderContent()}</View>;
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.neutrals.gray_100},
    content: {gap: spacing.xs, padding: spacing.m},
  });
