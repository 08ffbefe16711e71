import {Button} from 'native-ui-kit';
import type {Control} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {Layout} from '@/modules/core/design/Layout';
import {InputDocumentTypeSelect} from '@/modules/core/forms/InputDocumentTypeSelect';
import {TextField} from '@/modules/core/forms/TextField';
import {useController} from '@/modules/core/forms/useController';
import {useLeaveGuard} from '@/modules/core/navigation/useLeaveGuard';
import type {UserProfile} from '@/modules/core/user/apiUserRepository';
import {InputPhone} from './InputPhone';
import {useUserProfile} from './useUserProfile';
import {useUserProfileForm, type UserProfileValues} from './useUserProfileForm';

export function UserProfileForm({profile}: {profile: UserProfile}) {
  const {t} = useTranslation('translation', {keyPrefix: 'profile.userProfile'});
  const {isConnected} = useInternetConnection();
  const {control, isValid, isDirty, handleSubmit, seen, takeOver} = useUserProfileForm(profile);
  const {signInField, upsertUserProfile, isLoading} = useUserProfile({profile, onSaved: takeOver});
  useLeaveGuard({hasUnsavedChanges: isDirty, isSaving: isLoading});

  const renderFooter = () => (
    <Button
      useNunito
      Label={t('ctaSave')}
      size="l"
      type="defaultV2"
      disabled={!isValid || !isConnected}
      loading={isLoading}
      dataTestId="footer-btn"
      onPress={handleSubmit((values) => upsertUserProfile(values, seen))}
    />
  );

  return (
    <Layout footer={renderFooter()}>
      <TextField
        control={control}
        name="firstName"
        label={t('firstName')}
        required
        autoComplete="given-name"
        autoCapitalize="words"
      />
      <TextField
        control={control}
        name="lastName"
        label={t('lastName')}
        autoComplete="family-name"
        autoCapitalize="words"
      />
      <DocumentType control={control} />
      <TextField control={control} name="document" label={t('document')} autoComplete="off" />
      <Phone control={control} isSignIn={signInField === 'phone'} />
      <TextField
        control={control}
        name="email"
        label={t('email')}
        required={signInField === 'email'}
        disabled={signInField === 'email'}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
      />
    </Layout>
  );
}

interface FieldProps {
  control: Control<UserProfileValues>;
}

function DocumentType({control}: FieldProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'profile.userProfile'});
  const {field} = useController({control, name: 'documentTypeId'});

  return (
    <InputDocumentTypeSelect
      label={t('documentType')}
      placeholder={t('documentTypePlaceholder')}
      bottomSheetTitle={t('documentType')}
      initialValue={field.value}
      onSelect={field.onChange}
    />
  );
}

function Phone({control, isSignIn}: FieldProps & {isSignIn: boolean}) {
  const {t} = useTranslation('translation', {keyPrefix: 'profile.userProfile'});
  const {field, fieldState} = useController({control, name: 'phone'});

  return (
    <InputPhone
      label={t('phone')}
      value={field.value}
      error={fieldState.error?.message}
      disabled={isSignIn}
      isRequired={isSignIn}
      onChangeText={field.onChange}
      onBlur={field.onBlur}
    />
  );
}
