import {useEffect} from 'react';
import {useTranslation} from 'react-i18next';
import {transactionStore} from '@/modules/Cart/transactionStore';
import type {SelectedProduct, SelectedVariant} from '@/modules/Cart/types';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {isRefused} from '@/modules/core/http/readStatus';
import {ToastType, useToast} from '@/modules/core/toast/useToast';
import {useWrite} from '@/modules/core/writes/useWrite';
import {mapSaleFormToTransaction} from '@/modules/Transactions/components/SaleForm/mapSaleFormToTransaction';
import type {SaleFormValues} from '@/modules/Transactions/components/SaleForm/saleSchema';
import {useCreateTransaction} from '@/modules/Transactions/hooks/useCreateTransaction';
import {useRegisterPaymentStore} from '@/modules/Transactions/stores/useRegisterPaymentStore';
import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';
import {useSaleFlowNavigation} from './useSaleFlowNavigation';
import {useTransactionPayment} from './useTransactionPayment';

interface NewSale {
  formData: SaleFormValues;
  products?: SelectedProduct[];
  variants?: SelectedVariant[];
  /** What the client of a sale on credit pays at once. */
  payment?: {amount: number; paymentTypeId: number};
}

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
  const {openList, navigateAfterSuccess} = useSaleFlowNavigation();

  useEffect(() => {
    if (withProducts) transactionStore.getState().setContact(undefined);
    else transactionStore.getState().resetState();
    // Not sooner, or the page would be seen without its products while it slides away.
    return resetFlow;
  }, [withProducts]);

  const {write, isWriting} = useWrite({
    async run({payment, ...sale}: NewSale, steps) {
      const transactionData = mapSaleFormToTransaction({...sale, saleLabel: t('sale')});
      const id = await steps.for(sale).run(createTransaction, {transactionData});
      if (!id) throw new Error('The sale got no id');

      let isPaymentMissing = false;
      if (payment) {
        const firstPayment = {...payment, transactionId: id, date: transactionData.transaction.date};
        try {
          await steps.for(payment).run(createTransactionPayment, firstPayment);
        } catch (error) {
          if (!isRefused(error)) throw error;
          isPaymentMissing = true;
        }
      }
      const {value, date, paymentTypeId, contactId} = transactionData.transaction;
      return {
        transaction: {id, value, date: new Date(date), paymentTypeId, contactId},
        // A discount may leave nothing to owe.
        isDebt: sale.formData.transactionStatus === TransactionStatus.PENDING && value > 0,
        isPaymentMissing,
      };
    },
    refreshes: 'nothing',
    failureToast: t('errors.saveTransaction'),
    onAlreadyStored: openList,
    onSuccess({transaction, isDebt, isPaymentMissing}, {formData, products = [], payment}) {
      if (isPaymentMissing) {
        showToast({
          title: t('errors.partialPayment.title', {amount: formatCurrency(payment?.amount)}),
          description: t('errors.partialPayment.description'),
          type: ToastType.danger,
          duration: 10_000,
        });
      }
      const paid = isPaymentMissing ? undefined : payment?.amount;
      navigateAfterSuccess({transaction, isDebt, contact: formData.customer, paid, products});
    },
  });

  function createSale(formData: SaleFormValues) {
    const {productsSelected, variantsSelected} = transactionStore.getState();
    const {amount, paymentMethod} = useRegisterPaymentStore.getState();
    const isDebt = formData.transactionStatus === TransactionStatus.PENDING;
    return write({
      formData,
      ...(withProducts && {products: productsSelected, variants: variantsSelected}),
      ...(isDebt && amount && {payment: {amount, paymentTypeId: paymentMethod}}),
    });
  }

  return {createSale, isLoading: isWriting};
}
