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

  useEffect(() => {
    if (withProducts) transactionStore.getState().setContact(undefined);
    else transactionStore.getState().resetState();
    // Not sooner, or the page would be seen without its products while it slides away.
    return resetFlow;
  }, [withProducts]);

  async function createSale(formData: SaleFormValues) {
    const {productsSelected, variantsSelected} = transactionStore.getState();
    const {amount, paymentMethod} = useRegisterPaymentStore.getState();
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
    if (isDebt && amount) {
      const payment = {transactionId: id, amount, date: formData.saleDate, paymentTypeId: paymentMethod};
      await createTransactionPayment(payment).catch(() =>
        showToast({
          title: t('errors.partialPayment.title', {amount: formatCurrency(amount)}),
          description: t('errors.partialPayment.description'),
          type: ToastType.danger,
          duration: 10_000,
        }),
      );
    }
    navigateAfterSuccess({transaction: {id, value: transaction.value}, isDebt, contact: formData.customer, products});
  }

  return {createSale, isSaved};
}
