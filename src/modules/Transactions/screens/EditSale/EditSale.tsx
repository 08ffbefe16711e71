import {useEffect, useEffectEvent, useLayoutEffect} from 'react';
import {useTranslation} from 'react-i18next';
import type {StoreContact} from '@/modules/Contact/types';
import {FetchStatusLayout} from '@/modules/core/design/FetchStatusLayout';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {SalePage} from '@/modules/Transactions/components/SaleForm/SalePage';
import {useSaleForm} from '@/modules/Transactions/components/SaleForm/useSaleForm';
import {useGetTransactionDetail} from '@/modules/Transactions/hooks/useGetTransactionDetail';
import {useSetProductsToState} from '@/modules/Transactions/hooks/useSetProductsToState';
import {transactionStore} from '@/modules/Transactions/stores/transactionStore';
import type {DetailedTransaction} from '@/modules/Transactions/types';
import {getInitialFormData} from './getInitialFormData';
import {useUpdateSale} from './useUpdateSale';

/** Changes a recorded sale. */
export function EditSale({route}: ScreenProps<'EditSale'>) {
  const {transactionId} = route.params;
  const {transaction, transactionProducts, contact, isError, refetch} = useGetTransactionDetail({transactionId});
  const {setSelectedProducts} = useSetProductsToState(transactionProducts);
  // The lines come with the stock of today, whose changes must not undo what the user has changed.
  const storedLines = JSON.stringify(transactionProducts?.map(({id, amount, price}) => [id, amount, price]));
  const isLoaded = transaction !== undefined;

  const copyLines = useEffectEvent(() => {
    transactionStore.getState().resetState();
    setSelectedProducts();
  });
  // Before the form is seen without them.
  useLayoutEffect(() => {
    if (isLoaded) copyLines();
  }, [isLoaded, storedLines]);
  useEffect(() => transactionStore.getState().resetState, []);

  if (!transaction) {
    return <FetchStatusLayout isLoading={!isError} isError={isError} refetch={refetch} />;
  }
  return <EditSaleForm transaction={transaction} contact={contact} refetch={refetch} />;
}

interface EditSaleFormProps {
  transaction: DetailedTransaction;
  contact?: StoreContact;
  refetch: () => void;
}

function EditSaleForm({transaction, contact, refetch}: EditSaleFormProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const initialFormData = getInitialFormData({transaction, contact});
  const form = useSaleForm({initialFormData, isRecorded: true});
  const {handleUpdate, isSaved} = useUpdateSale({transactionId: transaction.id});

  return (
    <SalePage
      form={form}
      withProducts={transaction.hasProducts}
      defaultValues={initialFormData}
      submitLabel={t('saveButton')}
      isDisabled={!form.isDirty}
      isLoading={form.isSubmitting || isSaved}
      onSubmit={form.handleSubmit(handleUpdate)}
      refetch={refetch}
    />
  );
}
