import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {useTranslation} from 'react-i18next';
import {SplitIOTreatmentNames} from '@/modules/core/featureFlags/treatmentNames';
import {useSplitIO} from '@/modules/core/featureFlags/useSplitIO';
import {CostInput} from '@/modules/Inventory/components/CostInput';
import {PriceFieldWithSideButton} from '@/modules/Inventory/components/PriceCalculator/PriceFieldWithSideButton';
import {ProductNameInput} from '@/modules/Inventory/components/ProductNameInput';
import {ShowInDigitalMenuInput} from '@/modules/Inventory/components/ShowInDigitalMenuInput';
import {SkuInput} from '@/modules/Inventory/components/SkuInput';
import {StockInput} from '@/modules/Inventory/components/StockInput';
import type {ProductFormState} from '@/modules/Inventory/hooks/useProductForm';
import {CategorySelector} from './CategorySelector';
import {DescriptionInput} from './DescriptionInput';
import {ImageSelector} from './ImageSelector';
import {MultiImageSelector} from './MultiImageSelector';

export interface ProductFormInputsProps extends Pick<ProductFormState, 'control' | 'setValue'> {
  hasVariants: boolean;
  /** Checks the fields again when combinations were added, which have prices of their own. */
  trigger?: ProductFormState['trigger'];
}

/** What a shop knows of a product. */
export function ProductFormInputs({control, setValue, trigger, hasVariants}: ProductFormInputsProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.createProduct.createForm'});
  const {clientStateOn: hasSeveralPictures} = useSplitIO(SplitIOTreatmentNames.AppMultiImageFeature);

  useFocusEffect(
    useCallback(() => {
      if (hasVariants) void trigger?.();
    }, [hasVariants, trigger]),
  );

  return (
    <>
      {hasSeveralPictures ? <MultiImageSelector control={control} /> : <ImageSelector control={control} />}
      {!hasVariants && <SkuInput control={control} />}
      <ProductNameInput control={control} />
      {!hasVariants && (
        <>
          <StockInput control={control} />
          <PriceFieldWithSideButton control={control} setValue={setValue} />
          <CostInput control={control} />
        </>
      )}
      <CategorySelector control={control} />
      <ShowInDigitalMenuInput
        control={control}
        title={t('menuDigitalCheckboxForInventory')}
        subtitle={t('menuDigitalCheckboxForInventoryHint')}
      />
      <DescriptionInput control={control} />
    </>
  );
}
