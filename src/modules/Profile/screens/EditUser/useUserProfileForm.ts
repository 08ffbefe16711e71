import {zodResolver} from '@hookform/resolvers/zod';
import {useEffect, useEffectEvent} from 'react';
import {useForm, useWatch} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {z} from 'zod';
import {isChanged} from '@/modules/core/forms/isChanged';
import {useFollowRecord, type WholeRecord} from '@/modules/core/forms/useFollowRecord';
import type {UserProfile} from '@/modules/core/user/apiUserRepository';

// With the marks of double names and of names such as D'Ávila.
const NAME = /^[\p{L}\p{M}\s'’-]*$/u;

function useValidationSchema() {
  const {t} = useTranslation('translation', {keyPrefix: 'profile.userProfile.validations'});

  return z.object({
    firstName: z.string().trim().min(1, t('name')).regex(NAME, t('nameCharacters')),
    lastName: z.string().trim().regex(NAME, t('lastNameCharacters')),
    documentTypeId: z.number().optional(),
    document: z.string().trim(),
    phone: z.string().trim().min(1, t('phone')),
    email: z.string().trim(),
  });
}

export type UserProfileValues = z.infer<ReturnType<typeof useValidationSchema>>;

/** What was never filled in is stored as null. */
const toValues = (profile: UserProfile): WholeRecord<UserProfileValues> => ({
  firstName: profile.firstName ?? '',
  lastName: profile.lastName ?? '',
  documentTypeId: profile.documentTypeId ?? undefined,
  document: profile.document ?? '',
  phone: profile.phone ?? '',
  email: profile.email ?? '',
});

export function useUserProfileForm(profile: UserProfile) {
  const record = toValues(profile);
  const form = useForm({mode: 'onChange', resolver: zodResolver(useValidationSchema()), defaultValues: record});
  const seen = useFollowRecord({form, record, groups: [['documentTypeId', 'document']]});

  // Somebody without a phone or a name would see a grey button and no reason for it.
  const showWhatIsMissing = useEffectEvent(() => void form.trigger());
  useEffect(() => showWhatIsMissing(), []);

  /** The form stays open, and what is saved is no change any more. */
  const takeOver = (values: UserProfileValues) => form.reset(values, {keepValues: true});

  const {control, handleSubmit, formState} = form;
  const isDirty = isChanged(useWatch({control}), seen);
  return {control, isValid: formState.isValid, isDirty, handleSubmit, seen, takeOver};
}
