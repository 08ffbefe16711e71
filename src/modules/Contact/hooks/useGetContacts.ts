import {useQuery} from '@tanstack/react-query';
import {apiContactsRepository} from '@/modules/Contact/repositories/apiContactsRepository';
import {getContacts} from '@/modules/Contact/repositories/useCases';
import {useSession} from '@/modules/core/session/SessionContext';
import {CONTACT_TYPE_ID} from '@/modules/core/tables/enumerations';

const CLIENTS_AND_PROVIDERS: number[] = [CONTACT_TYPE_ID.CLIENT, CONTACT_TYPE_ID.PROVIDER];

export function useGetContacts(contactTypeIds = CLIENTS_AND_PROVIDERS) {
  const {store} = useSession();

  return useQuery({
    queryKey: ['contacts', store.id, ...contactTypeIds],
    queryFn: () => getContacts(apiContactsRepository)({storeId: store.id, contactTypeIds}),
    initialData: [],
    // The empty list is as old as can be, so that a stored or a fetched one takes its place.
    initialDataUpdatedAt: 0,
  });
}
