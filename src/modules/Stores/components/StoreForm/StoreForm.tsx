import type {ReactNode} from 'react';
import {useTranslation} from 'react-i18next';
import {haveDocumentsLetters} from '@/data/documents/documents';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {Layout} from '@/modules/core/design/Layout';
import {ImageSelector} from '@/modules/core/forms/ImageSelector/ImageSelector';
import {TextField} from '@/modules/core/forms/TextField';
import {useController} from '@/modules/core/forms/useController';
import {useLeaveGuard} from '@/modules/core/navigation/useLeaveGuard';
import {PhoneInput} from './PhoneInput';
import {StoreTypeInput} from './StoreTypeInput';
import type {StoreFormState} from './useStoreForm';

interface StoreFormProps {
  control: StoreFormState['control'];
  hasUnsavedChanges: boolean;
  isSaving: boolean;
  /** The buttons below the form. */
  actions: ReactNode;
}

/** All that a user says about a store, which isn't left by mistake. */
export function StoreForm({control, hasUnsavedChanges, isSaving, actions}: StoreFormProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'stores.fields'});
  const {country} = useGlobalContext();
  const hasLetters = haveDocumentsLetters(country.id);
  useLeaveGuard({hasUnsavedChanges, isSaving});

  return (
    <Layout footer={actions}>
      <ImageSelectorInput control={control} />
      <StoreTypeInput control={control} />
      <TextField
        control={control}
        name="name"
        label={t('name')}
        required
        autoCapitalize="words"
        testID="store-name-input"
      />
      <PhoneInput control={control} />
      <TextField
        control={control}
        name="address"
        label={t('address')}
        autoComplete="street-address"
        testID="store-address-input"
      />
      <TextField control={control} name="city" label={t('city')} autoCapitalize="words" testID="store-city-input" />
      <TextField
        control={control}
        name="email"
        label={t('email')}
        testID="store-email-input"
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
      />
      <TextField
        control={control}
        name="document"
        label={t('document')}
        testID="store-document-input"
        keyboardType={hasLetters ? 'default' : 'numeric'}
        autoCapitalize="characters"
        clean={(text) => text.replace(hasLetters ? /[^a-zñ&\d-]/gi : /[^\d-]/g, '')}
      />
    </Layout>
  );
}

function ImageSelectorInput({control}: Pick<StoreFormProps, 'control'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'stores.fields'});
  const {field, fieldState} = useController({control, name: 'image'});

  return (
    <ImageSelector
      value={field.value}
      error={fieldState.invalid}
      errorMessage={fieldState.error?.message}
      title={t('image')}
      modalTitle={t('selectImage')}
      takePhotoText={t('takePhoto')}
      selectPhotoText={t('selectFromGallery')}
      onChange={field.onChange}
    />
  );
}
