/*
 * Looks up the contact named by the route and mounts a form on it, with ContactStatus in its place
 * while there is none. Saving sends a before and after pair to useEditContact, and success goes
 * back two screens. Deletion isn't done here: the button opens the delete sheet, which does the
 * write and the way back.
 */
import {PrimaryButton} from 'native-ui-kit';
import {ContactForm} from '@/modules/Contact/components/ContactForm/ContactForm';
import {useContactForm} from '@/modules/Contact/components/ContactForm/useContactForm';
import {ContactStatus} from '@/modules/Contact/components/ContactStatus';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {useStoreContact} from '@/modules/Contact/hooks/useStoreContact';
import type {StoreContact} from '@/modules/Contact/types';
import {readContactType} from '@/modules/Contact/utils/readContactType';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useEditContact} from './useEditContact';

/** Changes a client or supplier and leads back to the list. */
export function EditContact({navigation, route}: ScreenProps<'EditContactV2'>) {
  const contactTypeId = readContactType(route.params);
  const {contact, ...status} = useStoreContact({contactId: route.params.contactId, contactTypeId});

  // The form is a component of its own because its hooks need a contact, and hooks can't follow an
  // early return.
  if (!contact) return <ContactStatus contactTypeId={contactTypeId} {...status} />;
  return <EditContactForm contact={contact} contactTypeId={contactTypeId} navigation={navigation} />;
}

interface EditContactFormProps extends Pick<ScreenProps<'EditContactV2'>, 'navigation'> {
  contact: StoreContact;
  contactTypeId: number;
}

function EditContactForm({contact, contactTypeId, navigation}: EditContactFormProps) {
  const {t} = useContactTexts(contactTypeId);
  const {control, isValid, isDirty, handleSubmit, seen} = useContactForm(contactTypeId, contact);
  const {editContactFn, isPending} = useEditContact(contactTypeId, {
    onSaved() {
      // Somebody may have opened another screen in the meantime.
      if (navigation.isFocused()) navigation.pop(2);
    },
  });

  // In before, seen overrides the contact; in after, the typed values do. A name changed from Ana
  // to Eva gives Ana in before and Eva in after, while fields that neither covers are the same on
  // both sides.
  const save = handleSubmit((values) =>
    editContactFn({before: {...contact, ...seen, contactTypeId}, after: {...contact, ...values, contactTypeId}}),
  );

  // The origin tells the sheet that this form lies beneath it, so that it pops three screens and
  // not two.
  const askToDelete = () =>
    navigation.navigate('DeleteContactBottomSheetV2', {
      contactId: contact.id,
      contact_type_id: contactTypeId,
      origin: 'contactForm',
    });

  return (
    <ContactForm
      control={control}
      contactTypeId={contactTypeId}
      hasUnsavedChanges={isDirty}
      isSaving={isPending}
      footer={
        <>
          <PrimaryButton
            text={t('contactForm.ctas.editContact')}
            state={isPending ? 'LOADING' : 'DEFAULT'}
            disabled={!isValid}
            onPress={save}
          />
          <PrimaryButton
            colorScheme="DANGER"
            icon="Garbage"
            text={t('contactForm.ctas.deleteContact')}
            disabled={isPending}
            onPress={askToDelete}
          />
        </>
      }
    />
  );
}
