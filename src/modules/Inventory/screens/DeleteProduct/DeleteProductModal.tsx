import {useTranslation} from 'react-i18next';
import {ConfirmDeletion} from '@/modules/core/design/sheets/ConfirmDeletion';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {useDeleteProduct} from './useDeleteProduct';

export function DeleteProductModal({navigation, route}: ScreenProps<'DeleteProduct'>) {
  const {product} = route.params;
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.editProduct'});
  const {isRestaurant} = useIsStoreTypeRestaurant();
  const {deleteProduct, isLoading} = useDeleteProduct();

  return (
    <ConfirmDeletion
      title={t(isRestaurant ? 'deleteProduct.titleMenu' : 'deleteProduct.title', {productName: product.name})}
      subtitle={t(isRestaurant ? 'deleteProduct.subtitleMenu' : 'deleteProduct.subtitle')}
      confirmLabel={t('delete')}
      cancelLabel={t('cancel')}
      isDeleting={isLoading}
      onConfirm={() => void deleteProduct(product)}
      onCancel={navigation.goBack}
    />
  );
}
