/*
 * Puts a question before the deletion of a contact: the route gives the id, type and origin, and
 * useDeleteContact does the write. Success pops the sheet with the screens beneath it, while
 * cancelling goes back one step.
 */
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {useStoreContact} from '@/modules/Contact/hooks/useStoreContact';
import {readContactType} from '@/modules/Contact/utils/readContactType';
import {ConfirmDeletion} from '@/modules/core/design/sheets/ConfirmDeletion';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useDeleteContact} from './useDeleteContact';

/** Asks before a client or supplier is deleted, and then leads back to the list. */
export function DeleteContactBottomSheet({navigation, route}: ScreenProps<'DeleteContactBottomSheetV2'>) {
  const {contactId, origin} = route.params;
  const contactTypeId = readContactType(route.params);
  const {t} = useContactTexts(contactTypeId);
  // The contact may be undefined; spreading it then adds nothing, and the request carries just the
  // id and the type.
  const {contact} = useStoreContact({contactId, contactTypeId});
  const {deleteContactFn, isPending} = useDeleteContact(contactTypeId, {
    // From the contact form three screens go, the form among them; otherwise it is the sheet and
    // one more.
    onDeleted() {
      // Somebody may have opened another screen in the meantime.
      if (navigation.isFocused()) navigation.pop(origin === 'contactForm' ? 3 : 2);
    },
  });

  return (
    <ConfirmDeletion
      title={t('contactDetail.deleteBottomSheet.title')}
      confirmLabel={t('contactDetail.deleteBottomSheet.ctaDelete')}
      cancelLabel={t('contactDetail.deleteBottomSheet.ctaCancel')}
      isDeleting={isPending}
      onConfirm={() => deleteContactFn({...contact, id: contactId, contactTypeId})}
      onCancel={navigation.goBack}
    />
  );
}
