import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {transactionStore} from '@/modules/Cart/transactionStore';
import {getUUID} from '@/modules/core/utils/getUUID';
import type {Edited} from '@/modules/core/writes/Edited';
import {useWrite} from '@/modules/core/writes/useWrite';
import type {SaleFormInput, SaleFormValues} from '@/modules/Transactions/components/SaleForm/saleSchema';
import {useUpdateTransaction, type EditedFields} from '@/modules/Transactions/hooks/useUpdateTransaction';
import {isLessThanPaid} from '@/modules/Transactions/utils/isLessThanPaid';
import {compareSale} from './compareSale';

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

  const {write, isWriting, hasFailed} = useWrite({
    run: ({before, after}: Edited<EditedFields>, steps) =>
      steps.run(updateTransaction, {transactionId, seen: before, transactionDetail: after}),
    refreshes: 'nothing',
    successToast: t('success.updateSale'),
    failureToast: (error) => t(isLessThanPaid(error) ? 'errors.lessThanPaid' : 'errors.update'),
    onSuccess: () => navigation.goBack(),
  });

  const handleUpdate = (formData: SaleFormValues) =>
    write(
      compareSale({seen, formData, lines: transactionStore.getState(), surcharge, saleLabel: t('sale'), discountId}),
    );

  return {handleUpdate, isUpdateTransactionLoading: isWriting, hasFailed};
}
