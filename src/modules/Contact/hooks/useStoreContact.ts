import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {useStoreContacts} from '@/modules/Contact/hooks/useStoreContacts';
import type {CONTACT_TYPE_ID} from '@/modules/core/tables/enumerations';

interface ContactOfScreen {
  contactId: string;
  contactTypeId: CONTACT_TYPE_ID;
}

/** The client or supplier that a screen is about. */
export function useStoreContact({contactId, contactTypeId}: ContactOfScreen) {
  const isFocused = useIsFocused();
  const {data, dataUpdatedAt, isError, refetch} = useStoreContacts(contactTypeId);
  const listed = data.find(({id}) => id === contactId);
  const [contact, setContact] = useState(listed);
  // Once deleted, it still shows while its screen slides away.
  if (listed !== contact && (listed || isFocused)) setContact(listed);

  return {
    contact,
    isError,
    /** Somebody has deleted it since. */
    isGone: !contact && dataUpdatedAt > 0,
    refetch,
  };
}
