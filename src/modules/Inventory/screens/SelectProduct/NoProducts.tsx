import {PrimaryButton, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {View} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {Offline} from '@/modules/core/design/states/Offline';
import {EmptyInventory} from '@/modules/Inventory/components/EmptyInventory';
import {EmptyProducts} from '@/modules/Inventory/components/EmptyProducts';
import type {useGetPaginatedProducts} from '@/modules/Inventory/hooks/useGetPaginatedProducts';

interface NoProductsProps {
  list: ReturnType<typeof useGetPaginatedProducts>;
  search?: string;
  onCreateProduct: () => void;
  onCloseSearch: () => void;
}

/** Says why there is nothing to choose from, and what helps. */
export function NoProducts({list, search, onCreateProduct, onCloseSearch}: NoProductsProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {spacing} = useTheme().theme;
  const {isConnected} = useInternetConnection();

  if (list.isEmptyBySearch) {
    return (
      <View style={{gap: spacing.xs, paddingTop: spacing.xxl}}>
        <EmptyProducts isEmptyBySearch search={search} containerStyle={{paddingBottom: spacing.l}} />
        <PrimaryButton text={t('ctas.createProduct')} onPress={onCreateProduct} />
        <PrimaryButton text={t('ctas.goBack')} colorScheme="SECONDARY" onPress={onCloseSearch} />
      </View>
    );
  }
  if (list.isEmptyByCategory) return <EmptyProducts isEmptyByCategory />;
  if (!isConnected) return <Offline withPadding={false} onPress={list.refetch} />;
  if (list.isError) {
    return (
      <GenericError
        withPadding={false}
        title={t('apiError.inventoryTitle')}
        subtitle={t('apiError.subtitle')}
        ctaLabel={t('apiError.ctaLabel')}
        onPress={list.refetch}
      />
    );
  }
  return <EmptyInventory />;
}
