import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {Divider} from '@/modules/core/design/Divider';
import {SearchInput} from '@/modules/core/design/SearchInput';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {Offline} from '@/modules/core/design/states/Offline';
import {SpokenMatches} from '@/modules/core/design/states/SpokenMatches';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {EmptyProducts} from '@/modules/Inventory/components/EmptyProducts';
import {PageLoading} from '@/modules/Inventory/components/PageLoading';
import {EditCategoryForm} from './EditCategoryForm';
import {useGetCategory} from './useGetCategory';
import {useGetProducts} from './useGetProducts';

/** Changes a category and shows the products in it. */
export function EditCategoryPage({route}: ScreenProps<'EditCategoryPage'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {isConnected} = useInternetConnection();
  const [search, setSearch] = useState('');
  const {category, ...categories} = useGetCategory(route.params);
  const list = useGetProducts({category, search});

  if (!category || list.isPending || list.isError) {
    const failed = category ? list : categories;
    if (!isConnected) return <Offline onPress={failed.refetch} />;
    if (category ? !list.isError : categories.isLoading) {
      return <PageLoading bars={[72, 100, 48, 72, 72, 72, 72]} buttons={[48, 24]} testID="editCategory-loading" />;
    }
    return (
      <GenericError
        title={t('editCategory.detailError.title')}
        subtitle={t('apiError.subtitle')}
        ctaLabel={t('apiError.ctaLabel')}
        onPress={failed.refetch}
      />
    );
  }

  return (
    <EditCategoryForm
      category={category}
      products={list.products}
      emptyState={<EmptyProducts isEmptyBySearchAndCategory={search !== ''} isEmptyByCategory={search === ''} />}
    >
      <Divider />
      <SearchInput value={search} onChangeText={setSearch} onClear={() => setSearch('')} />
      <SpokenMatches search={search} count={list.products.length} />
    </EditCategoryForm>
  );
}
