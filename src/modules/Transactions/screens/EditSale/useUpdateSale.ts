import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {ToastType, useToast} from '@/modules/core/toast/useToast';
import {mapSaleFormToTransaction} from '@/modules/Transactions/components/SaleForm/mapSaleFormToTransaction';
import {programmaticNavigation} from '@/modules/Transactions/components/SaleForm/programmaticNavigation';
import type {SaleFormValues} from '@/modules/Transactions/components/SaleForm/saleSchema';
import {useUpdateTransaction} from '@/modules/Transactions/hooks/useUpdateTransaction';
import {transactionStore} from '@/modules/Transactions/stores/transactionStore';

/** Saves the changes of a sale and goes back to it. */
export function useUpdateSale({transactionId}: {transactionId: string}) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const navigation = useNavigation();
  const {showToast} = useToast();
  const {updateTransaction} = useUpdateTransaction();
  const [isSaved, setIsSaved] = useState(false);

  async function handleUpdate(formData: SaleFormValues) {
    const {productsSelected: products, variantsSelected: variants} = transactionStore.getState();
    const transactionDetail = mapSaleFormToTransaction({formData, products, variants, saleLabel: t('sale')});
    try {
      await updateTransaction({transactionId, transactionDetail});
    } catch {
      return showToast({title: t('errors.update'), type: ToastType.danger});
    }

    setIsSaved(true);
    showToast({title: t('success.updateSale'), type: ToastType.success});
    programmaticNavigation.setActive(true);
    navigation.goBack();
    programmaticNavigation.reset();
  }

  return {handleUpdate, isSaved};
}
