import {useTranslation} from 'react-i18next';
import type {StoreContact} from '@/modules/Contact/types';
import {CONTACT_TYPE_ID} from '@/modules/core/tables/enumerations';
import {InputSupplierSelect} from './InputSupplierSelect';

interface InputCustomerSelectProps {
  customer?: Pick<StoreContact, 'id' | 'name'>;
  onSelect: (customer: StoreContact) => void;
  isRequired?: boolean;
}

export function InputCustomerSelect({customer, onSelect, isRequired}: InputCustomerSelectProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.createFreeSale'});

  return (
    <InputSupplierSelect
      contactType={CONTACT_TYPE_ID.CLIENT}
      label={t('customer')}
      placeholder={t('selectCustomer')}
      labelInBottomSheet={t('selectCustomer')}
      inputSearchPlaceholderInBottomSheet={t('search')}
      ctaInBottomSheet={t('createNewCustomer')}
      selectedValue={customer?.id}
      selectedName={customer?.name}
      isRequired={isRequired}
      onSelect={onSelect}
    />
  );
}
