import {useTranslation} from 'react-i18next';
import type {StoreContact} from '@/modules/Contact/types';
import {roundMoney} from '@/modules/core/format/roundMoney';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {MissingTransaction} from '@/modules/Transactions/components/MissingTransaction';
import {SalePage} from '@/modules/Transactions/components/SaleForm/SalePage';
import {useSaleForm} from '@/modules/Transactions/components/SaleForm/useSaleForm';
import {useCheckAgainstPayments} from '@/modules/Transactions/hooks/useCheckAgainstPayments';
import {useGetTransactionDetail} from '@/modules/Transactions/hooks/useGetTransactionDetail';
import {useOwnLines} from '@/modules/Transactions/hooks/useOwnLines';
import {useRecordedLines} from '@/modules/Transactions/hooks/useRecordedLines';
import type {DetailedTransaction, TransactionDiscount} from '@/modules/Transactions/types';
import {listSums} from '@/modules/Transactions/utils/listSums';
import {getInitialFormData} from './getInitialFormData';
import {getSurcharge} from './getSurcharge';
import {useUpdateSale} from './useUpdateSale';

/** Changes a recorded sale. */
export function EditSale({route}: ScreenProps<'EditSale'>) {
  const {transactionId} = route.params;
  const detail = useGetTransactionDetail({transactionId});
  const {transaction, transactionProducts, isError, isGone, refetch} = detail;

  useOwnLines();
  useRecordedLines(transactionProducts);

  if (!transaction || isGone) return <MissingTransaction isGone={isGone} isError={isError} refetch={refetch} />;
  return <EditSaleForm {...detail} transaction={transaction} />;
}

interface EditSaleFormProps {
  transaction: DetailedTransaction;
  contact?: StoreContact;
  discounts?: TransactionDiscount[];
  /** What the client has paid of a sale on credit. */
  totalPayments: number;
  refetch: () => void;
}

function EditSaleForm({transaction, contact, discounts, totalPayments, refetch}: EditSaleFormProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {tip, deliveryCost, taxValue} = transaction;
  const initialFormData = getInitialFormData({transaction, contact, discounts});
  const form = useSaleForm({initialFormData, isRecorded: true});
  const surcharge = getSurcharge(transaction);
  const total = roundMoney(form.total + surcharge);
  const {handleUpdate, isUpdateTransactionLoading, hasFailed} = useUpdateSale({
    transactionId: transaction.id,
    surcharge,
    seen: form.seen,
  });
  const findProblem = useCheckAgainstPayments({transaction, totalPayments});

  return (
    <SalePage
      form={form}
      withProducts={transaction.hasProducts}
      defaultValues={initialFormData}
      submitLabel={t('saveButton')}
      isDisabled={!(form.isDirty || hasFailed)}
      total={total}
      surcharges={surcharge > 0 ? listSums({tip, deliveryCost, taxValue}) : []}
      problem={findProblem({value: total, isOnCredit: form.isDebt})}
      isLoading={isUpdateTransactionLoading}
      onSubmit={form.handleSubmit(handleUpdate)}
      refetch={refetch}
    />
  );
}
