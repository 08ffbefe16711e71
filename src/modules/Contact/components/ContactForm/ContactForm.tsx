import type {ReactNode} from 'react';
import {useWatch} from 'react-hook-form';
import {haveDocumentsLetters} from '@/data/documents/documents';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {Layout} from '@/modules/core/design/Layout';
import {InputDocumentTypeSelect} from '@/modules/core/forms/InputDocumentTypeSelect';
import {TextField} from '@/modules/core/forms/TextField';
import {useController} from '@/modules/core/forms/useController';
import {useLeaveGuard} from '@/modules/core/navigation/useLeaveGuard';
import {Phone} from './Phone';
import type {ContactFormState} from './useContactForm';

interface FieldProps {
  control: ContactFormState['control'];
  contactTypeId: number;
}

interface ContactFormProps extends FieldProps {
  hasUnsavedChanges: boolean;
  isSaving: boolean;
  footer: ReactNode;
}

/** What the store knows of a client or supplier. */
export function ContactForm({footer, control, contactTypeId, hasUnsavedChanges, isSaving}: ContactFormProps) {
  const {t} = useContactTexts(contactTypeId);
  useLeaveGuard({hasUnsavedChanges, isSaving});

  return (
    <Layout footer={footer}>
      <TextField
        control={control}
        name="name"
        required
        label={t('contactForm.name.label')}
        placeholder={t('contactForm.name.placeholder')}
        autoComplete="off"
        autoCapitalize="words"
      />
      <Phone control={control} contactTypeId={contactTypeId} />
      <DocumentType control={control} contactTypeId={contactTypeId} />
      <DocumentNumber control={control} contactTypeId={contactTypeId} />
      <TextField
        control={control}
        name="comments"
        multiline
        label={t('contactForm.comments.label')}
        placeholder={t('contactForm.comments.placeholder')}
        testID="product-description-input"
      />
    </Layout>
  );
}

function DocumentType({control, contactTypeId}: FieldProps) {
  const {t} = useContactTexts(contactTypeId);
  const countryId = useWatch({control, name: 'countryId'});
  const {field} = useController({control, name: 'documentTypeId'});

  return (
    <InputDocumentTypeSelect
      label={t('contactForm.document.type')}
      placeholder={t('contactForm.document.typePlaceholder')}
      bottomSheetTitle={t('contactForm.document.bottomSheetTitle')}
      countryId={countryId}
      initialValue={field.value}
      onSelect={field.onChange}
    />
  );
}

function DocumentNumber({control, contactTypeId}: FieldProps) {
  const {t} = useContactTexts(contactTypeId);
  const hasLetters = haveDocumentsLetters(useWatch({control, name: 'countryId'}));

  return (
    <TextField
      control={control}
      name="document"
      label={t('contactForm.document.number')}
      placeholder={hasLetters ? undefined : t('contactForm.document.numberPlaceholder')}
      keyboardType={hasLetters ? 'default' : 'numeric'}
      autoCapitalize="characters"
      autoComplete="off"
    />
  );
}
