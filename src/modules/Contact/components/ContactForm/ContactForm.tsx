import {InputV2, resPx} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {useController, useWatch} from 'react-hook-form';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {Layout} from '@/modules/core/design/Layout';
import {InputDocumentTypeSelect} from '@/modules/core/forms/InputDocumentTypeSelect';
import {Phone} from './Phone';
import type {ContactFormState} from './useContactForm';

interface FieldProps {
  control: ContactFormState['control'];
  contactTypeId: number;
}

interface ContactFormProps extends FieldProps {
  footer: ReactNode;
}

/** What the store knows of a client or supplier. */
export function ContactForm({footer, ...fieldProps}: ContactFormProps) {
  return (
    <Layout footer={footer}>
      <Name {...fieldProps} />
      <Phone {...fieldProps} />
      <DocumentType {...fieldProps} />
      <DocumentNumber {...fieldProps} />
      <Comments {...fieldProps} />
    </Layout>
  );
}

function Name({control, contactTypeId}: FieldProps) {
  const {t} = useContactTexts(contactTypeId);
  const {field, fieldState} = useController({control, name: 'name'});

  return (
    <InputV2
      required
      label={t('contactForm.name.label')}
      placeholder={t('contactForm.name.placeholder')}
      clearTextOnFocus={false}
      autoComplete="off"
      autoCapitalize="words"
      value={field.value}
      error={fieldState.error?.message}
      onChangeText={field.onChange}
      onBlur={field.onBlur}
    />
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
  const {field} = useController({control, name: 'document'});

  return (
    <InputV2
      label={t('contactForm.document.number')}
      placeholder={t('contactForm.document.numberPlaceholder')}
      clearTextOnFocus={false}
      keyboardType="numeric"
      autoComplete="off"
      value={field.value ?? ''}
      onChangeText={field.onChange}
      onBlur={field.onBlur}
    />
  );
}

function Comments({control, contactTypeId}: FieldProps) {
  const {t} = useContactTexts(contactTypeId);
  const {field} = useController({control, name: 'comments'});

  return (
    <InputV2
      label={t('contactForm.comments.label')}
      placeholder={t('contactForm.comments.placeholder')}
      clearTextOnFocus={false}
      multiline
      numberOfLines={4}
      heightInput={resPx(112)}
      textAlignVertical="top"
      value={field.value ?? ''}
      onChangeText={field.onChange}
      onBlur={field.onBlur}
      testID="product-description-input"
    />
  );
}
