import {readContactType} from '@/modules/Contact/utils/readContactType';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {CONTACT_TYPES} from '@/modules/core/tables/enumerations';
import {Contacts} from './Contacts';
import {useClients} from './useClients';
import {useProviders} from './useProviders';

/** The store's clients, or its suppliers. */
export function LoadContact({route}: ScreenProps<'ContactV2'>) {
  return readContactType(route.params) === CONTACT_TYPES.Client ? <ClientContact /> : <SupplierContact />;
}

const ClientContact = () => <Contacts contactTypeId={CONTACT_TYPES.Client} query={useClients()} />;
const SupplierContact = () => <Contacts contactTypeId={CONTACT_TYPES.Provider} query={useProviders()} />;
