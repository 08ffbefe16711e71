import {useTranslation} from 'react-i18next';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {EmptyState} from '@/modules/core/design/states/EmptyState';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {Offline} from '@/modules/core/design/states/Offline';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {ProductTabs} from '@/modules/Inventory/components/ProductTabs';
import {useHasVariants} from '@/modules/Inventory/hooks/useHasVariants';
import {EditProduct} from './EditProduct';
import {Loading} from './Loading';
import {useOpenedProduct} from './useOpenedProduct';

export function EditProductPage({route}: ScreenProps<'EditProductPage'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.editProduct'});
  const {isConnected} = useInternetConnection();
  const {hasVariants} = useHasVariants();
  const {productId, activeTab, counted} = route.params;
  const {product, isError, isGone, refetch} = useOpenedProduct(productId, counted);

  if (isGone) return <EmptyState imageSource="core.search" title={t('gone')} />;
  if (product) {
    return (
      <ProductTabs
        generalInfoComponent={<EditProduct product={product} counted={counted?.[productId]} />}
        activeTab={activeTab}
        hasVariants={hasVariants || Boolean(product.variants?.length)}
      />
    );
  }
  if (!isConnected) return <Offline onPress={refetch} />;
  if (isError) {
    return (
      <GenericError
        title={t('apiDetailError.title')}
        subtitle={t('apiDetailError.subtitle')}
        ctaLabel={t('apiDetailError.ctaLabel')}
        onPress={refetch}
      />
    );
  }
  return <Loading />;
}
