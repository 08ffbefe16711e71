import {useLayoutEffect} from 'react';
import {useTranslation} from 'react-i18next';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import {ProductTabs} from '@/modules/Inventory/components/ProductTabs';
import {useHasVariants} from '@/modules/Inventory/hooks/useHasVariants';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import {CreateProductPage} from './CreateProductPage';
import {HintTooltip} from './HintTooltip';

export function CreateProductWithVariants({route}: ScreenProps<'CreateProductPage'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {hasVariants} = useHasVariants();

  // What was looked at before must not become a part of the new product.
  useLayoutEffect(() => useNewVariantStore.getState().reset(), []);

  return (
    <ProductTabs
      generalInfoComponent={<CreateProductPage />}
      activeTab={route.params?.activeTab}
      hasVariants={hasVariants}
    >
      <HintTooltip
        showPointer
        showOnlyOnce
        storageKey={STORAGE_KEYS.variantsHint}
        icon="product"
        text={t('addVariantsHint')}
      />
    </ProductTabs>
  );
}
