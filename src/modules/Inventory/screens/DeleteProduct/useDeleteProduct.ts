import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {useWrite} from '@/modules/core/writes/useWrite';
import {apiProductsRepository} from '@/modules/Inventory/repositories/apiProductsRepository';
import {deleteProduct} from '@/modules/Inventory/repositories/useCases';
import type {Product} from '@/modules/Inventory/types';

/** Deletes a product and leaves its page for the inventory. */
export function useDeleteProduct() {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.editProduct'});
  const navigation = useNavigation();

  const {write, isWriting, isSuccess, isError} = useWrite({
    run: ({id}: Product, {remove}) => remove('product', (key) => deleteProduct(apiProductsRepository)(id, key)),
    refreshes: 'deleteProduct',
    shows: (_answer, {id}) => ({id, record: null}),
    successToast: (_answer, {name}) => t('deleteProductSuccess', {productName: name}),
    failureToast: {title: t('editProductError.title'), description: t('editProductError.subtitle')},
    onSuccess: () => navigation.navigate('Inventory', undefined, {pop: true, merge: true}),
  });

  return {deleteProduct: write, isLoading: isWriting, isSuccess, isError};
}
