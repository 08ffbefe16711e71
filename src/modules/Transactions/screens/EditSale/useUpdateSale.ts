import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {transactionStore} from '@/modules/Cart/transactionStore';
import type {SelectedProduct, SelectedVariant} from '@/modules/Cart/types';
import {roundMoney} from '@/modules/core/format/roundMoney';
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
  surcharge: number;
}

interface RecordedSale {
  transactionId: string;
  /** What stays in the total whatever becomes of the products. */
  surcharge: number;
}

/** Saves the changes of a sale and goes back to it. */
export function useUpdateSale({transactionId, surcharge}: RecordedSale) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const navigation = useNavigation();
  const {updateTransaction} = useUpdateTransaction();

  const {write, isWriting} = useWrite({
    run({surcharge: added, ...sale}: EditedSale, steps) {
      const {transaction, ...lists} = mapSaleFormToTransaction({...sale, saleLabel: t('sale')});
      const value = roundMoney(transaction.value + added);
      return steps.run(updateTransaction, {
        transactionId,
        transactionDetail: {...lists, transaction: {...transaction, value}},
      });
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
    return write({formData, products, variants, surcharge});
  }

  return {handleUpdate, isUpdateTransactionLoading: isWriting};
}
