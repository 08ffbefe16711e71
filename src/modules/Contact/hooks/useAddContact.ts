import {useMutation, useQueryClient} from '@tanstack/react-query';
import {useTranslation} from 'react-i18next';
import {apiContactsRepository, type NewContact} from '@/modules/Contact/repositories/apiContactsRepository';
import {addContact} from '@/modules/Contact/repositories/useCases';
import {useSubmitKey} from '@/modules/core/http/useSubmitKey';
import {refreshAfter} from '@/modules/core/query/staleFamilies';
import {useSession} from '@/modules/core/session/SessionContext';
import {CONTACT_TYPE_ID} from '@/modules/core/tables/enumerations';
import {ToastType, useToast} from '@/modules/core/toast/useToast';
import {transactionStore} from '@/modules/Transactions/stores/transactionStore';

/** The `message` with which the back end refuses a contact. */
export const CONTACT_ERRORS = {NAME_OR_PHONE_ALREADY_EXISTS: 'nameOrPhoneAlreadyExists'} as const;

/** Creates a client or a supplier, who is then at hand for the sale or expense that is open, and says how it went. */
export function useAddContact(contactTypeId: number) {
  const contactType = contactTypeId === CONTACT_TYPE_ID.CLIENT ? 'client' : 'provider';
  const {t} = useTranslation('translation', {keyPrefix: `contactsV2.${contactType}.contactForm.alerts`});
  const {store} = useSession();
  const {showToast} = useToast();
  const queryClient = useQueryClient();
  const submit = useSubmitKey();

  const {mutateAsync, isPending, isSuccess, isError} = useMutation({
    networkMode: 'always',
    mutationFn: (contact: NewContact) =>
      submit(contact, (submitKey) => addContact(apiContactsRepository)(contact, store.id, submitKey)),
    onSuccess: ({id, contact}) => {
      transactionStore.getState().setContact({...contact, id});
      showToast({title: t('addSuccess'), type: ToastType.success});
      refreshAfter('changeContacts', queryClient);
    },
    onError: ({message}) => {
      const isDuplicate = message === CONTACT_ERRORS.NAME_OR_PHONE_ALREADY_EXISTS;
      showToast({title: t(isDuplicate ? 'addErrorDuplicate' : 'addError'), type: ToastType.danger});
    },
  });

  return {addContactFn: mutateAsync, isPending, isSuccess, isError};
}
