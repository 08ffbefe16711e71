import {PrimaryButton} from 'native-ui-kit';
import {ContactForm} from '@/modules/Contact/components/ContactForm/ContactForm';
import {useContactForm} from '@/modules/Contact/components/ContactForm/useContactForm';
import {useAddContact} from '@/modules/Contact/hooks/useAddContact';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {readContactType} from '@/modules/Contact/utils/readContactType';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';

/** Creates a client or a supplier and leads back to where one was wanted. */
export function AddContact({navigation, route}: ScreenProps<'AddContactV2'>) {
  const contactTypeId = readContactType(route.params);
  const {t} = useContactTexts(contactTypeId);
  const {control, isValid, isDirty, handleSubmit, reset} = useContactForm(contactTypeId);
  const {addContactFn, isPending} = useAddContact(contactTypeId, {
    onSaved() {
      // The sheet that led here closes too, unless another screen was opened in the meantime.
      if (navigation.isFocused()) navigation.pop(2);
      else reset();
    },
  });

  return (
    <ContactForm
      control={control}
      contactTypeId={contactTypeId}
      hasUnsavedChanges={isDirty}
      isSaving={isPending}
      footer={
        <PrimaryButton
          text={t('contactForm.ctas.addContact')}
          state={isPending ? 'LOADING' : 'DEFAULT'}
          disabled={!isValid}
          onPress={handleSubmit((values) => addContactFn({...values, contactTypeId}))}
        />
      }
    />
  );
}
