import {useQueryClient} from '@tanstack/react-query';
import {transactionStore} from '@/modules/Cart/transactionStore';
import {apiContactsRepository, type NewContact} from '@/modules/Contact/repositories/apiContactsRepository';
import {addContact, editContact} from '@/modules/Contact/repositories/useCases';
import {refreshAfter} from '@/modules/core/query/staleFamilies';
import {useSession} from '@/modules/core/session/SessionContext';
import {useWrite} from '@/modules/core/writes/useWrite';
import {useContactTexts} from './useContactTexts';
import {useEnableList} from './useEnableList';

/** The `message` with which the back end refuses a contact. */
const CONTACT_ERRORS = {NAME_OR_PHONE_ALREADY_EXISTS: 'nameOrPhoneAlreadyExists'} as const;

export const isDuplicate = (error: unknown) =>
  error instanceof Error && error.message === CONTACT_ERRORS.NAME_OR_PHONE_ALREADY_EXISTS;

/** Creates a client or a supplier, who is then at hand for the sale or expense that is open, and says how it went. */
export function useAddContact(contactTypeId: number, {onSaved}: {onSaved?: () => void} = {}) {
  const {t} = useContactTexts(contactTypeId);
  const {store} = useSession();
  const queryClient = useQueryClient();
  const {enableList, setEnableList, enableListLater} = useEnableList();

  const {write, isWriting, isSuccess, isError} = useWrite({
    async run(contact: NewContact, {create}) {
      const {id} = await create('contact', (key) => addContact(apiContactsRepository)(contact, store.id, key), {
        body: contact,
        change: (stored, key, was) =>
          editContact(apiContactsRepository)({...contact, id: stored.id, was}, store.id, key),
      });
      return {...contact, id};
    },
    refreshes: 'changeContacts',
    successToast: t('contactForm.alerts.addSuccess'),
    failureToast: (error) => t(`contactForm.alerts.${isDuplicate(error) ? 'addErrorDuplicate' : 'addError'}`),
    onSuccess(contact) {
      transactionStore.getState().setContact(contact);
      onSaved?.();
    },
    onFailure(error) {
      // Another phone has saved this contact, who can be chosen from now on.
      if (isDuplicate(error)) refreshAfter('changeContacts', queryClient);
    },
  });

  async function addContactFn(contact: NewContact) {
    const added = await write(contact);
    enableListLater();
    return added;
  }

  return {addContactFn, isPending: isWriting, isSuccess, isError, enableList, setEnableList};
}
