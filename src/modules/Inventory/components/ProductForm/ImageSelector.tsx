import {useNavigation, useRoute, type RouteProp} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {ImageSelector as PictureSelector} from '@/modules/core/forms/ImageSelector/ImageSelector';
import {useController} from '@/modules/core/forms/useController';
import type {AppNavigation} from '@/modules/core/navigation/ScreenProps';
import type {ProductFormState} from '@/modules/Inventory/hooks/useProductForm';

/** The picture of a product. After a failed upload it asks for another one. */
export function ImageSelector({control}: Pick<ProductFormState, 'control'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const navigation = useNavigation<AppNavigation>();
  const {params} = useRoute<RouteProp<Record<string, {imageError?: boolean; isPictureLost?: boolean} | undefined>>>();
  const imageError = params?.imageError;
  const {field} = useController({control, name: 'image'});
  const {value, onChange} = field;

  return (
    <PictureSelector
      value={imageError ? undefined : value}
      onChange={onChange}
      error={imageError}
      errorMessage={params?.isPictureLost ? undefined : t('createProduct.createForm.errors.imageErrorHint')}
      onErrorDismiss={() => imageError && navigation.setParams({imageError: false})}
      title={t(imageError ? 'createProduct.createForm.errors.imageError' : 'createProduct.createForm.image')}
      modalTitle={t('imagePicker.title')}
      takePhotoText={t('imagePicker.takePhoto')}
      selectPhotoText={t('imagePicker.selectPhoto')}
    />
  );
}
