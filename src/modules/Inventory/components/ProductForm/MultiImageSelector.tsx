import {useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {ScrollView} from 'react-native';
import {ImageSelector} from '@/modules/core/forms/ImageSelector/ImageSelector';
import type {Picture} from '@/modules/core/forms/ImageSelector/useImagePicker';
import {useController} from '@/modules/core/forms/useController';
import type {ProductFormState} from '@/modules/Inventory/hooks/useProductForm';
import {useMultiImageSelector} from './useMultiImageSelector';

/** Several pictures of a product, of which the first is saved with it. */
export function MultiImageSelector({control}: Pick<ProductFormState, 'control'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {spacing} = useTheme().theme;
  const {field} = useController({control, name: 'image'});
  const {value, onChange} = field;
  const {values, updateValue} = useMultiImageSelector(value);

  const change = (picture: Picture, index: number) => {
    updateValue(picture, index);
    if (index === 0) onChange(picture);
  };

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{gap: spacing.m}}>
      {values.map((picture, index) => (
        <ImageSelector
          key={index}
          value={picture}
          onChange={(chosen) => change(chosen, index)}
          title={t('createProduct.createForm.image')}
          modalTitle={t('imagePicker.title')}
          takePhotoText={t('imagePicker.takePhoto')}
          selectPhotoText={t('imagePicker.selectPhoto')}
          hasAddMoreIcon={index > 0}
        />
      ))}
    </ScrollView>
  );
}
