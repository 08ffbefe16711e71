import {useTranslation} from 'react-i18next';
import {CostInput} from '@/modules/Inventory/components/CostInput';
import {PriceFieldWithSideButton} from '@/modules/Inventory/components/PriceCalculator/PriceFieldWithSideButton';
import {ProductNameInput} from '@/modules/Inventory/components/ProductNameInput';
import {ShowInDigitalMenuInput} from '@/modules/Inventory/components/ShowInDigitalMenuInput';
import type {ProductFormState} from '@/modules/Inventory/hooks/useProductForm';
import {CategorySelector} from './CategorySelector';
import {DescriptionInput} from './DescriptionInput';
import {ImageSelector} from './ImageSelector';

/** A dish or drink, which nobody counts or scans. */
export function RestaurantProductFormInputs({control, setValue}: Pick<ProductFormState, 'control' | 'setValue'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createProduct.createForm'});

  return (
    <>
      <ImageSelector control={control} />
      <ProductNameInput control={control} />
      <PriceFieldWithSideButton control={control} setValue={setValue} />
      <CostInput control={control} />
      <CategorySelector control={control} />
      <ShowInDigitalMenuInput
        control={control}
        title={t('menuDigitalCheckbox')}
        subtitle={t('menuDigitalCheckboxHint')}
      />
      <DescriptionInput control={control} />
    </>
  );
}
