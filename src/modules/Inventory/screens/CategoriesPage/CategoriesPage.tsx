import {PrimaryButton, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {EmptyState} from '@/modules/core/design/states/EmptyState';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {Offline} from '@/modules/core/design/states/Offline';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useRefreshOnReturn} from '@/modules/core/query/useRefreshOnReturn';
import {PageLoading} from '@/modules/Inventory/components/PageLoading';
import {useGetCategories} from '@/modules/Inventory/hooks/useGetCategories';
import {CategoryList} from './CategoryList';

/** The categories of the store, to change them and to add one. */
export function CategoriesPage({navigation}: ScreenProps<'CategoriesPage'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {isConnected} = useInternetConnection();
  const {categories, isEmpty, isLoading, isError, refetch} = useGetCategories();
  useRefreshOnReturn(['get-categories']);
  const createCategory = () => navigation.navigate('CreateCategoryPage');

  if (isEmpty) {
    if (!isConnected) return <Offline onPress={refetch} />;
    if (isLoading) return <PageLoading bars={[48, 72]} testID="categories-loading" />;
    if (isError) {
      return (
        <GenericError
          title={t('categories.apiError.title')}
          subtitle={t('apiError.subtitle')}
          ctaLabel={t('apiError.ctaLabel')}
          onPress={refetch}
        />
      );
    }
    return (
      <EmptyState
        imageSource="core.search"
        title={t('categories.empty.title')}
        subtitle={t('categories.empty.subtitle')}
        cta={{title: t('categories.empty.ctaLabel'), onPress: createCategory}}
      />
    );
  }

  return (
    <View style={style.page}>
      <PrimaryButton
        colorScheme="SECONDARY"
        icon="AddCircleIcon"
        text={t('categories.createCategory')}
        containerStyle={style.button}
        onPress={createCategory}
      />
      <CategoryList categories={categories} refetch={refetch} />
    </View>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.neutrals.gray_100},
    // Rows that are scrolled away don't touch it.
    button: {margin: spacing.m, marginBottom: spacing.s},
  });
