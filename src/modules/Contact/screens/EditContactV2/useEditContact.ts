import {useQueryClient} from '@tanstack/react-query';
import {isDuplicate} from '@/modules/Contact/hooks/useAddContact';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {apiContactsRepository} from '@/modules/Contact/repositories/apiContactsRepository';
import {editContact} from '@/modules/Contact/repositories/useCases';
import type {StoreContact} from '@/modules/Contact/types';
import {readStatus} from '@/modules/core/http/readStatus';
import {refreshAfter} from '@/modules/core/query/staleFamilies';
import {useWrite} from '@/modules/core/query/useWrite';
import {useSession} from '@/modules/core/session/SessionContext';

/** Saves the changes of a client or supplier and says how it went. */
export function useEditContact(contactTypeId: number, {onSaved}: {onSaved?: () => void} = {}) {
  const {t} = useContactTexts(contactTypeId);
  const {store} = useSession();
  const queryClient = useQueryClient();

  const {write, isWriting, isSuccess, isError} = useWrite({
    run: (contact: StoreContact, {update}) =>
      update('contact', (key) => editContact(apiContactsRepository)(contact, store.id, key)),
    refreshes: 'changeContacts',
    successToast: t('contactForm.alerts.editSuccess'),
    failureToast(error) {
      // The form gives way to a message of its own.
      if (readStatus(error) === 404) return undefined;
      return t(`contactForm.alerts.${isDuplicate(error) ? 'addErrorDuplicate' : 'editError'}`);
    },
    onSuccess: onSaved,
    onFailure(error) {
      // Deleted on another phone, which the list doesn't know yet.
      if (readStatus(error) === 404) refreshAfter('changeContacts', queryClient);
    },
  });

  return {editContactFn: write, isPending: isWriting, isSuccess, isError};
}
