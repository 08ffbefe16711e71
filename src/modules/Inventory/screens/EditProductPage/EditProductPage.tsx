import {useTranslation} from 'react-i18next';
import {GenericError} from '@/modules/core/design/GenericError';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {ProductTabs} from '@/modules/Inventory/components/ProductTabs';
import {EditProduct} from './EditProduct';
import {Loading} from './Loading';
import {useOpenedProduct} from './useOpenedProduct';

export function EditProductPage({route}: ScreenProps<'EditProductPage'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.editProduct.apiDetailError'});
  const {productId, activeTab} = route.params;
  const {product, isError, refetch} = useOpenedProduct(productId);

  if (product) {
    return (
      <ProductTabs
        generalInfo={<EditProduct product={product} />}
        activeTab={activeTab}
        hasVariants={Boolean(product.variants?.length)}
      />
    );
  }
  if (isError) {
    return <GenericError title={t('title')} subtitle={t('subtitle')} ctaLabel={t('ctaLabel')} onPress={refetch} />;
  }
  return <Loading />;
}
