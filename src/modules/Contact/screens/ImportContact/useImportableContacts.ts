import {useQuery} from '@tanstack/react-query';
import {useStoreContacts} from '@/modules/Contact/hooks/useStoreContacts';
import {splitPhone} from '@/modules/core/country/phoneNumbers';
import type {CONTACT_TYPE_ID} from '@/modules/core/tables/enumerations';
import {contacts} from '@/platform/contacts';
import type {DeviceContact} from '@/platform/contacts/types';

export interface ImportableContact {
  id: string;
  name: string;
  phone: string;
  /** The store has this number already. */
  exists: boolean;
}

async function readContactBook() {
  const entries = await contacts.getAll();
  const {compare} = new Intl.Collator();
  return entries.map(toEntry).sort((one, other) => compare(one.name, other.name));
}

const toEntry = ({id, displayName, givenName, phoneNumbers}: DeviceContact) => ({
  id,
  name: displayName || givenName || '',
  phone: phoneNumbers[0]?.replace(/\s/g, '') ?? '',
});

/** Numbers are the same however they are written, also where only one of them has the dial code. */
const toDigits = (phone: string | null) => splitPhone(phone ?? '').numberPhone;

/** The phone's contacts, with those marked who are clients or suppliers already. */
export function useImportableContacts(contactTypeId: CONTACT_TYPE_ID, hasPermission: boolean) {
  const {data: stored} = useStoreContacts(contactTypeId);
  const {
    data: entries = [],
    isPending,
    isError,
    refetch,
  } = useQuery({
    queryKey: ['contact-book'],
    queryFn: readContactBook,
    enabled: hasPermission,
    networkMode: 'always',
    retry: false,
    staleTime: Infinity,
    // Other people's numbers aren't kept, and the next visit reads them anew.
    gcTime: 0,
    meta: {persist: false},
  });

  const storedPhones = new Set(stored.map(({phone}) => toDigits(phone)).filter(Boolean));
  const importable = entries.map((entry) => ({...entry, exists: storedPhones.has(toDigits(entry.phone))}));
  return {contacts: importable, isLoading: isPending, isError, refetch};
}
