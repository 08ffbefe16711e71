import {zodResolver} from '@hookform/resolvers/zod';
import {useEffect, useEffectEvent} from 'react';
import {useForm, useWatch} from 'react-hook-form';
import {z} from 'zod';
import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import type {StoreContact} from '@/modules/Contact/types';
import {isChanged} from '@/modules/core/forms/isChanged';
import {useFollowRecord, type WholeRecord} from '@/modules/core/forms/useFollowRecord';
import {useSession} from '@/modules/core/session/SessionContext';

function useValidationSchema(contactTypeId: number) {
  const {t} = useContactTexts(contactTypeId);

  const validationSchemaContactForm = z.object({
    name: z.string().trim().min(1, t('contactForm.validations.name')),
    phone: z.string().trim().min(1, t('contactForm.validations.phone')),
    countryId: z.number(),
    documentTypeId: z.number().optional(),
    document: z.string().optional(),
    comments: z.string().optional(),
  });
  return {validationSchemaContactForm};
}

export type ContactFormValues = z.infer<ReturnType<typeof useValidationSchema>['validationSchemaContactForm']>;

/** The form of a new client or supplier, or of the stored one that is given. */
export function useContactForm(contactTypeId: number, contact?: StoreContact) {
  const {validationSchemaContactForm} = useValidationSchema(contactTypeId);
  const {store} = useSession();
  const record: WholeRecord<ContactFormValues> = {
    name: contact?.name ?? '',
    phone: contact?.phone ?? '',
    countryId: contact?.countryId ?? store.countryId,
    // What is empty may be stored as `null`.
    documentTypeId: contact?.documentTypeId ?? undefined,
    document: contact?.document ?? undefined,
    comments: contact?.comments ?? undefined,
  };
  const form = useForm<ContactFormValues>({
    mode: 'onChange',
    resolver: zodResolver(validationSchemaContactForm),
    defaultValues: record,
  });
  const {control, formState, handleSubmit, reset} = form;
  const {isValid, defaultValues} = formState;
  const isDirty = isChanged(useWatch({control}), defaultValues);
  const seen = useFollowRecord({form, record: contact && record, groups: [['phone', 'countryId', 'documentTypeId']]});

  // Some were imported without a number, and can't be saved until they have one.
  const showWhatIsMissing = useEffectEvent(() => contact && void form.trigger());
  useEffect(() => showWhatIsMissing(), []);

  return {control, isValid, isDirty, handleSubmit, reset, seen};
}

export type ContactFormState = ReturnType<typeof useContactForm>;
