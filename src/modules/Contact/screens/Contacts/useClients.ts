import {useStoreContacts} from '@/modules/Contact/hooks/useStoreContacts';
import {CONTACT_TYPE_ID} from '@/modules/core/tables/enumerations';

export const useClients = () => useStoreContacts(CONTACT_TYPE_ID.CLIENT);
