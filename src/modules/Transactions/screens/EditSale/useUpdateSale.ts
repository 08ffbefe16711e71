import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {haveLinesChanged} from '@/modules/Cart/haveLinesChanged';
import {transactionStore} from '@/modules/Cart/transactionStore';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {programmaticNavigation} from '@/modules/core/navigation/programmaticNavigation';
import {useWrite} from '@/modules/core/query/useWrite';
import {getUUID} from '@/modules/core/utils/getUUID';
import {mapSaleFormToTransaction} from '@/modules/Transactions/components/SaleForm/mapSaleFormToTransaction';
import type {SaleFormInput, SaleFormValues} from '@/modules/Transactions/components/SaleForm/saleSchema';
import {useUpdateTransaction, type EditedFields} from '@/modules/Transactions/hooks/useUpdateTransaction';
import {isLessThanPaid} from '@/modules/Transactions/utils/isLessThanPaid';

interface RecordedSale {
  transactionId: string;
  /** What stays in the total whatever becomes of the products. */
  surcharge: number;
  /** The sale as the user saw it before he changed anything. */
  seen: SaleFormInput;
}

/** Saves the changes of a sale and goes back to it. */
export function useUpdateSale({transactionId, surcharge, seen}: RecordedSale) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const navigation = useNavigation();
  const {updateTransaction} = useUpdateTransaction();
  const [discountId] = useState(getUUID);

  const {write, isWriting, isError} = useWrite({
    run: (sale: {before: EditedFields; after: EditedFields}, steps) =>
      steps.run(updateTransaction, {transactionId, seen: sale.before, transactionDetail: sale.after}),
    refreshes: 'nothing',
    successToast: t('success.updateSale'),
    failureToast: (error) => t(isLessThanPaid(error) ? 'errors.lessThanPaid' : 'errors.update'),
    onSuccess() {
      programmaticNavigation.run(() => navigation.goBack());
    },
  });

  function handleUpdate(formData: SaleFormValues) {
    const lines = transactionStore.getState();
    const {productsSelected: products, variantsSelected: variants, recordedLines} = lines;
    const {value = 0, discounts} = seen.recordedPrice ?? {};
    const before = {
      transaction: {
        transactionStatusId: seen.transactionStatus,
        paymentTypeId: seen.paymentMethod,
        date: seen.saleDate,
        value,
        contactId: seen.customer?.id,
        description: seen.concept,
      },
      products: recordedLines.productsSelected,
      variants: recordedLines.variantsSelected,
      discounts,
    };

    const after = mapSaleFormToTransaction({formData, products, variants, saleLabel: t('sale'), discountId});
    const isPriceChanged =
      haveLinesChanged(lines) || formData.amount !== seen.amount || formData.discountAmount !== seen.discountAmount;
    const price = isPriceChanged
      ? {value: roundMoney(after.transaction.value + surcharge), discounts: after.discounts}
      : {value, discounts};
    return write({
      before,
      after: {...after, discounts: price.discounts, transaction: {...after.transaction, value: price.value}},
    });
  }

  return {handleUpdate, isUpdateTransactionLoading: isWriting, hasFailed: isError};
}
