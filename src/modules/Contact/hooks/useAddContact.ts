import {useTranslation} from 'react-i18next';
import {apiContactsRepository, type NewContact} from '@/modules/Contact/repositories/apiContactsRepository';
import {addContact} from '@/modules/Contact/repositories/useCases';
import {useWrite} from '@/modules/core/query/useWrite';
import {useSession} from '@/modules/core/session/SessionContext';
import {CONTACT_TYPE_ID} from '@/modules/core/tables/enumerations';
import {transactionStore} from '@/modules/Transactions/stores/transactionStore';

/** The `message` with which the back end refuses a contact. */
export const CONTACT_ERRORS = {NAME_OR_PHONE_ALREADY_EXISTS: 'nameOrPhoneAlreadyExists'} as const;

/** Creates a client or a supplier, who is then at hand for the sale or expense that is open, and says how it went. */
export function useAddContact(contactTypeId: number) {
  const contactType = contactTypeId === CONTACT_TYPE_ID.CLIENT ? 'client' : 'provider';
  const {t} = useTranslation('translation', {keyPrefix: `contactsV2.${contactType}.contactForm.alerts`});
  const {store} = useSession();

  const {write, isWriting, isSuccess, isError} = useWrite({
    async run(contact: NewContact, {create}) {
      const {id} = await create('contact', (key) => addContact(apiContactsRepository)(contact, store.id, key), {
        change: (stored, key) => apiContactsRepository.editContact({...contact, id: stored.id}, store.id, key),
      });
      return {...contact, id};
    },
    refreshes: 'changeContacts',
    successToast: t('addSuccess'),
    failureToast: (error) => t(isDuplicate(error) ? 'addErrorDuplicate' : 'addError'),
    onSuccess: (contact) => transactionStore.getState().setContact(contact),
  });

  return {addContactFn: write, isPending: isWriting, isSuccess, isError};
}

const isDuplicate = (error: unknown) =>
  error instanceof Error && error.message === CONTACT_ERRORS.NAME_OR_PHONE_ALREADY_EXISTS;
