import {useTranslation} from 'react-i18next';
import {GenericError} from '@/modules/core/design/GenericError';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {EditProduct} from './EditProduct';
import {Loading} from './Loading';
import {useOpenedProduct} from './useOpenedProduct';

export function EditProductPage({route}: ScreenProps<'EditProductPage'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.editProduct.apiDetailError'});
  const {product, isError, refetch} = useOpenedProduct(route.params.productId);

  if (product) return <EditProduct product={product} />;
  if (isError) {
    return <GenericError title={t('title')} subtitle={t('subtitle')} ctaLabel={t('ctaLabel')} onPress={refetch} />;
  }
  return <Loading />;
}
