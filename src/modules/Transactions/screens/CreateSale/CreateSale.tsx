import {useTranslation} from 'react-i18next';
import {useProductCalculations} from '@/modules/Cart/useProductCalculations';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {SalePage} from '@/modules/Transactions/components/SaleForm/SalePage';
import {useSaleForm} from '@/modules/Transactions/components/SaleForm/useSaleForm';
import {useRegisterPaymentStore} from '@/modules/Transactions/stores/useRegisterPaymentStore';
import {TransactionPaymentType, TransactionStatus} from '@/modules/Transactions/transactionEnumerations';
import {PaymentButton} from './PaymentButton';
import {useCreateSale} from './useCreateSale';

/** Records a sale: of an amount or, with products, of the lines that were chosen before. */
export function CreateSale({route}: ScreenProps<'CreateSale'>) {
  const {saleStatus = TransactionStatus.PAID, withProducts = false} = route.params ?? {};
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.createFreeSale'});
  const {createSale, isLoading} = useCreateSale({withProducts});
  const {totalSale} = useProductCalculations();
  const form = useSaleForm({
    initialFormData: {
      transactionStatus: saleStatus,
      amount: withProducts ? totalSale : 0,
      paymentMethod: TransactionPaymentType.CASH,
    },
  });
  const heldPayment = useRegisterPaymentStore(({amount}) => amount);
  const payment = form.isDebt ? (heldPayment ?? 0) : 0;

  return (
    <SalePage
      form={form}
      withProducts={withProducts}
      partialPaymentAmount={payment}
      submitLabel={t('submit')}
      isDisabled={payment > 0 && payment >= form.total}
      isLoading={isLoading}
      onSubmit={form.handleSubmit(createSale)}
    >
      {form.isDebt && <PaymentButton totalAmount={form.total} payment={payment} />}
    </SalePage>
  );
}
