/*
 * Saves an edit given as a before and after pair through the change step of useWrite, with a
 * refresh of the contacts and a toast for either outcome. The caller gets the write function with
 * its state, and onSaved runs on success.
 */
import {isDuplicate} from '@/modules/Contact/hooks/useAddContact';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {apiContactsRepository} from '@/modules/Contact/repositories/apiContactsRepository';
import {editContact} from '@/modules/Contact/repositories/useCases';
import type {StoreContact} from '@/modules/Contact/types';
import {useSession} from '@/modules/core/session/SessionContext';
import type {Edited} from '@/modules/core/writes/Edited';
import {useWrite} from '@/modules/core/writes/useWrite';

/** Saves the changes of a client or supplier and says how it went. */
export function useEditContact(contactTypeId: number, {onSaved}: {onSaved?: () => void} = {}) {
  const {t} = useContactTexts(contactTypeId);
  const {store} = useSession();

  const {write, isWriting, isSuccess, isError} = useWrite({
    // What goes out is the contact that change hands to the callback, along with its key, and not
    // after directly.
    run: ({before, after}: Edited<StoreContact>, {change}) =>
      change('contact', {before, after}, (contact, key) => editContact(apiContactsRepository)(contact, store.id, key)),
    refreshes: 'changeContacts',
    successToast: t('contactForm.alerts.editSuccess'),
    // A duplicate has a text of its own; other failures share editError.
    failureToast: (error) => t(`contactForm.alerts.${isDuplicate(error) ? 'addErrorDuplicate' : 'editError'}`),
    onSuccess: onSaved,
  });

  return {editContactFn: write, isPending: isWriting, isSuccess, isError};
}
