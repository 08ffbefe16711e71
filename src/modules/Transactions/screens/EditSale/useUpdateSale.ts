import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {transactionStore} from '@/modules/Cart/transactionStore';
import type {SelectedProduct, SelectedVariant} from '@/modules/Cart/types';
import {programmaticNavigation} from '@/modules/core/navigation/programmaticNavigation';
import {useWrite} from '@/modules/core/query/useWrite';
import {mapSaleFormToTransaction} from '@/modules/Transactions/components/SaleForm/mapSaleFormToTransaction';
import type {SaleFormValues} from '@/modules/Transactions/components/SaleForm/saleSchema';
import {useUpdateTransaction} from '@/modules/Transactions/hooks/useUpdateTransaction';
import {isLessThanPaid} from '@/modules/Transactions/utils/isLessThanPaid';

interface EditedSale {
  formData: SaleFormValues;
  products: SelectedProduct[];
  variants: SelectedVariant[];
}

/** Saves the changes of a sale and goes back to it. */
export function useUpdateSale({transactionId}: {transactionId: string}) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const navigation = useNavigation();
  const {updateTransaction} = useUpdateTransaction();

  const {write, isWriting} = useWrite({
    run(sale: EditedSale, steps) {
      const transactionDetail = mapSaleFormToTransaction({...sale, saleLabel: t('sale')});
      return steps.run(updateTransaction, {transactionId, transactionDetail});
    },
    refreshes: 'nothing',
    successToast: t('success.updateSale'),
    failureToast: (error) => t(isLessThanPaid(error) ? 'errors.lessThanPaid' : 'errors.update'),
    onSuccess() {
      programmaticNavigation.run(() => navigation.goBack());
    },
  });

  function handleUpdate(formData: SaleFormValues) {
    const {productsSelected: products, variantsSelected: variants} = transactionStore.getState();
    return write({formData, products, variants});
  }

  return {handleUpdate, isUpdateTransactionLoading: isWriting};
}
