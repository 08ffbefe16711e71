import {useQuery} from '@tanstack/react-query';
import {apiContactsRepository} from '@/modules/Contact/repositories/apiContactsRepository';
import {getContacts} from '@/modules/Contact/repositories/useCases';
import {useSession} from '@/modules/core/session/SessionContext';
import {CONTACT_TYPE_ID} from '@/modules/core/tables/enumerations';

const FAMILIES = {[CONTACT_TYPE_ID.CLIENT]: 'clients', [CONTACT_TYPE_ID.PROVIDER]: 'providers'} as const;

interface ContactsOptions {
  /** Each time this becomes true, the list is fetched again. */
  isNeeded?: boolean;
}

/** The store's contacts of one kind. */
export function useStoreContacts(contactType: CONTACT_TYPE_ID, {isNeeded = true}: ContactsOptions = {}) {
  const {store} = useSession();

  return useQuery({
    queryKey: [FAMILIES[contactType], store.id],
    queryFn: () => getContacts(apiContactsRepository)({storeId: store.id, contactTypeIds: [contactType]}),
    initialData: [],
    // Without an age, the empty list would pass for the answer of this moment.
    initialDataUpdatedAt: 0,
    enabled: isNeeded,
  });
}
