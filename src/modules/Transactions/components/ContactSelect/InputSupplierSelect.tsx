import {useNavigation} from '@react-navigation/native';
import {resPx} from 'native-ui-kit';
import {useEffect, useEffectEvent, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {transactionStore, useTransactionStore} from '@/modules/Cart/transactionStore';
import {useStoreContacts} from '@/modules/Contact/hooks/useStoreContacts';
import type {StoreContact} from '@/modules/Contact/types';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {TouchableInput} from '@/modules/core/design/TouchableInput';
import {CONTACT_TYPE_ID} from '@/modules/core/tables/enumerations';
import {BottomSheetRadioListSearch} from './BottomSheetRadioListSearch';
import {SupplierEmptyState} from './SupplierEmptyState';

interface InputSupplierSelectProps {
  label: string;
  placeholder: string;
  labelInBottomSheet: string;
  inputSearchPlaceholderInBottomSheet: string;
  ctaInBottomSheet: string;
  /** The chosen contact's id. */
  selectedValue?: string | null;
  /** Shown until the list has been opened. */
  selectedName?: string;
  onSelect: (contact: StoreContact) => void;
  isRequired?: boolean;
  contactType?: CONTACT_TYPE_ID;
}

/** Picks one of the store's suppliers, or clients, from a searchable list. One just created is picked by itself. */
export function InputSupplierSelect({
  label,
  placeholder,
  labelInBottomSheet,
  inputSearchPlaceholderInBottomSheet,
  ctaInBottomSheet,
  selectedValue,
  selectedName,
  onSelect,
  isRequired,
  contactType = CONTACT_TYPE_ID.PROVIDER,
}: InputSupplierSelectProps) {
  const {navigate} = useNavigation();
  const [isOpen, setIsOpen] = useState(false);
  const query = useStoreContacts(contactType, {isNeeded: isOpen});
  const contacts = query.data;
  const {createdContact} = useTransactionStore(({contact}) => ({createdContact: contact}));
  const selectedContact = [...contacts, createdContact].find((contact) => contact?.id === selectedValue);
  const shownName = selectedContact?.name ?? selectedName;

  const takeCreatedContact = useEffectEvent((contact?: StoreContact) => {
    if (contact?.contactTypeId === contactType) onSelect(contact);
  });
  useEffect(
    () =>
      transactionStore.subscribe(({contact}, previous) => {
        if (contact !== previous.contact) takeCreatedContact(contact);
      }),
    [],
  );

  const select = (id: string) => {
    const contact = contacts.find((candidate) => candidate.id === id);
    if (contact) onSelect(contact);
  };

  const createContact = () => {
    NewGlobalEvent({AnalyticsEvents: [{eventName: 'transaction_contact'}]});
    navigate('AddContactBottomSheetV2', {contact_type_id: contactType});
  };

  return (
    <>
      <TouchableInput
        label={label}
        placeholder={placeholder}
        value={shownName}
        isRequired={isRequired}
        icon={<AppIcon name="chevronDown" size={resPx(15)} />}
        onPress={() => setIsOpen(true)}
      />
      <BottomSheetRadioListSearch
        isVisible={isOpen}
        title={labelInBottomSheet}
        query={query}
        options={contacts.map(({id, name}) => ({value: id, label: name, isSelected: id === selectedValue}))}
        inputSearchPlaceholder={inputSearchPlaceholderInBottomSheet}
        ctaText={ctaInBottomSheet}
        emptyState={<NoMatches contactType={contactType} />}
        onCtaPress={createContact}
        onSelect={select}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

function NoMatches({contactType}: {contactType: CONTACT_TYPE_ID}) {
  const {t} = useTranslation();
  const description =
    contactType === CONTACT_TYPE_ID.PROVIDER
      ? t('transactions.newExpense.supplier.emptyState.description')
      : t('transactions.createFreeSale.noMatches');

  return (
    <SupplierEmptyState
      title={t('transactions.newExpense.supplier.emptyState.title')}
      description={description}
      image="core.search"
    />
  );
}
