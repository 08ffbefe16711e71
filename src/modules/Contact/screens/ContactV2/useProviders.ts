import {CONTACT_TYPE_ID} from '@/modules/core/tables/enumerations';
import {useStoreContacts} from '@/modules/Transactions/hooks/useStoreContacts';

export const useProviders = () => useStoreContacts(CONTACT_TYPE_ID.PROVIDER);
