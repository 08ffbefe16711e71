import {useStoreContacts} from '@/modules/Contact/hooks/useStoreContacts';
import {CONTACT_TYPE_ID} from '@/modules/core/tables/enumerations';

export const useProviders = () => useStoreContacts(CONTACT_TYPE_ID.PROVIDER);
