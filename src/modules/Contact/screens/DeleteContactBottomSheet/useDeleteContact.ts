/*
 * Wraps the delete request in useWrite, together with the data to refresh and a toast for either
 * outcome. The caller gets the write function and its state, and onDeleted runs as the success
 * callback.
 */
import {useTranslation} from 'react-i18next';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {apiContactsRepository, type KnownContact} from '@/modules/Contact/repositories/apiContactsRepository';
import {deleteContact} from '@/modules/Contact/repositories/useCases';
import {useSession} from '@/modules/core/session/SessionContext';
import {useWrite} from '@/modules/core/writes/useWrite';

/** Takes a client or supplier off the list and says how it went. What they owe stays in the books. */
export function useDeleteContact(contactTypeId: number, {onDeleted}: {onDeleted?: () => void} = {}) {
  const {t} = useContactTexts(contactTypeId);
  const {t: tCommons} = useTranslation('translation', {keyPrefix: 'commons'});
  const {store} = useSession();

  const {write, isWriting, isSuccess, isError} = useWrite({
    // The key handed over by the remove step must go along with the request, next to the store id.
    run: (contact: KnownContact, {remove}) =>
      remove('contact', (key) => deleteContact(apiContactsRepository)(contact, store.id, key)),
    refreshes: 'changeContacts',
    // The answer is ignored: a deleted contact is described by its id and a null record.
    shows: (_answer, {id}) => ({id, record: null}),
    successToast: t('contactForm.alerts.deleteSuccess'),
    failureToast: {title: tCommons('toast.error'), description: tCommons('tryAgain')},
    onSuccess: onDeleted,
  });

  return {deleteContactFn: write, isPending: isWriting, isSuccess, isError};
}
