import {useTranslation} from 'react-i18next';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {Offline} from '@/modules/core/design/states/Offline';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {ProductTabs} from '@/modules/Inventory/components/ProductTabs';
import {useHasVariants} from '@/modules/Inventory/hooks/useHasVariants';
import {EditProduct} from './EditProduct';
import {Loading} from './Loading';
import {useOpenedProduct} from './useOpenedProduct';

export function EditProductPage({route}: ScreenProps<'EditProductPage'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.editProduct.apiDetailError'});
  const {isConnected} = useInternetConnection();
  const {hasVariants} = useHasVariants();
  const {productId, activeTab, counted} = route.params;
  const {product, isError, refetch} = useOpenedProduct(productId, counted);

  if (product) {
    return (
      <ProductTabs
        generalInfo={<EditProduct product={product} countedStock={counted?.[productId]} />}
        activeTab={activeTab}
        hasVariants={hasVariants || Boolean(product.variants?.length)}
      />
    );
  }
  if (!isConnected) return <Offline onPress={refetch} />;
  if (isError) {
    return <GenericError title={t('title')} subtitle={t('subtitle')} ctaLabel={t('ctaLabel')} onPress={refetch} />;
  }
  return <Loading />;
}
