import {useEffect, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {ToastType, useToast} from '@/modules/core/toast/useToast';
import {mapSaleFormToTransaction} from '@/modules/Transactions/components/SaleForm/mapSaleFormToTransaction';
import type {SaleFormValues} from '@/modules/Transactions/components/SaleForm/saleSchema';
import {useCreateTransaction} from '@/modules/Transactions/hooks/useCreateTransaction';
import {transactionStore} from '@/modules/Transactions/stores/transactionStore';
import {useRegisterPaymentStore} from '@/modules/Transactions/stores/useRegisterPaymentStore';
import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';
import {useSaleFlowNavigation} from './useSaleFlowNavigation';
import {useTransactionPayment} from './useTransactionPayment';

function resetFlow() {
  transactionStore.getState().resetState();
  useRegisterPaymentStore.getState().reset();
}

/** Records a new sale with its first payment, and leaves for the list that holds it. */
export function useCreateSale({withProducts}: {withProducts: boolean}) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {showToast} = useToast();
  const {formatCurrency} = useFormatCurrency();
  const {createTransaction} = useCreateTransaction();
  const {createTransactionPayment} = useTransactionPayment();
  const {navigateAfterSuccess} = useSaleFlowNavigation();
  const [isSaved, setIsSaved] = useState(false);

  // A sale that was left in another way may still be there.
  useEffect(() => {
    if (!withProducts) return resetFlow();
    transactionStore.getState().setContact(undefined);
    useRegisterPaymentStore.getState().reset();
  }, [withProducts]);

  async function createSale(formData: SaleFormValues) {
    const {productsSelected, variantsSelected} = transactionStore.getState();
    const transactionData = mapSaleFormToTransaction({
      formData,
      ...(withProducts && {products: productsSelected, variants: variantsSelected}),
      saleLabel: t('sale'),
    });
    const {transaction, products} = transactionData;
    const id = await createTransaction({transactionData}).catch(() => undefined);
    if (!id) {
      showToast({title: t('errors.saveTransaction'), type: ToastType.danger});
      return;
    }

    setIsSaved(true);
    const isDebt = formData.transactionStatus === TransactionStatus.PENDING;
    const {amount, paymentMethod} = useRegisterPaymentStore.getState();
    if (isDebt && amount) {
      const payment = {transactionId: id, amount, date: formData.saleDate, paymentTypeId: paymentMethod};
      await createTransactionPayment(payment).catch(() =>
        showToast({
          title: t('errors.savePartialPayment', {amount: formatCurrency(amount)}),
          type: ToastType.danger,
          duration: 10_000,
        }),
      );
    }
    resetFlow();
    navigateAfterSuccess({transaction: {...transaction, id}, isDebt, contact: formData.customer, products});
  }

  return {createSale, isSaved, resetFlow};
}
