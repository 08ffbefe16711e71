import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {useSession} from '@/modules/core/session/SessionContext';
import {PERMISSIONS} from '@/modules/core/tables/permissions';
import {useToast} from '@/modules/core/toast/useToast';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';

/** Opens the form of a new product on the way to a sale or an expense, for those who may create one. */
export function useNewProduct() {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.emptyProducts.permissions'});
  const navigation = useNavigation();
  const {isPermissionGranted} = useSession();
  const {showToast} = useToast();

  return () => {
    useNewVariantStore.getState().reset();
    if (isPermissionGranted(PERMISSIONS.CREATE_PRODUCTS_AND_INGREDIENTS)) navigation.navigate('CreateProductPage');
    else showToast({type: 'danger', title: t('createProduct')});
  };
}
