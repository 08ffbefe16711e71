/*
 * Edits one combination that lives in the working store, found there by the id from the route. The
 * form takes its first values from that entry, and a scanned code is written into it through
 * setValue. Saving validates, hands the values to updateVariant and then goes back; deleting is
 * left to a confirmation screen.
 */
import {PrimaryButton} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {Layout} from '@/modules/core/design/Layout';
import {programmaticNavigation} from '@/modules/core/navigation/programmaticNavigation';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {useLeaveGuard} from '@/modules/core/navigation/useLeaveGuard';
import {useOnePress} from '@/modules/core/writes/useOnePress';
import {CostInput} from '@/modules/Inventory/components/CostInput';
import {PriceInput} from '@/modules/Inventory/components/PriceInput';
import {SkuInput} from '@/modules/Inventory/components/SkuInput';
import {StockInput} from '@/modules/Inventory/components/StockInput';
import {useScannedSku} from '@/modules/Inventory/hooks/useScannedSku';
import {useUpdateVariant} from '@/modules/Inventory/hooks/useUpdateVariant';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import {useVariantCombinationForm} from './useVariantCombinationForm';

/** Changes one combination of a product, which keeps it until the product is saved. */
export function EditVariant({navigation, route}: ScreenProps<'EditVariant'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {id} = route.params;
  // Undefined when the store holds no combination with this id; the form hook accepts that and
  // starts with empty fields.
  const variant = useNewVariantStore(({productVariants}) => productVariants.find((known) => known.id === id));
  const {control, setValue, handleSubmit, formState} = useVariantCombinationForm(variant);
  const {isValid, isDirty} = formState;
  const updateVariant = useUpdateVariant();
  const {onePress, isBusy} = useOnePress();
  useScannedSku(setValue);
  useLeaveGuard({hasUnsavedChanges: isDirty, isSaving: false});

  // Runs the callback when validation has passed. A stock left empty is saved as 0.
  const save = handleSubmit(({stock = 0, ...values}) =>
    onePress(async () => {
      // Awaited before going back, so that a rejected update leaves the user on the form with the
      // values still there.
      await updateVariant(id, {...values, stock});
      // Saving doesn't reset the form, so it still counts as dirty here and the leave guard is on.
      // That is why the way back goes through programmaticNavigation.
      programmaticNavigation.run(navigation.goBack);
    }),
  );

  return (
    <Layout
      footer={
        <>
          <PrimaryButton text={t('save')} disabled={!isValid || !isDirty || isBusy} onPress={save} />
          <PrimaryButton
            type="LINK"
            colorScheme="DANGER"
            text={t('deleteVariantOptions.ctaDeleteLabel')}
            icon="TrashCanIcon"
            withLinkIcon={false}
            disabled={isBusy}
            testID="delete-product-button"
            onPress={() => navigation.navigate('ConfirmDeleteVariant', {variantId: id, from: 'form'})}
          />
        </>
      }
    >
      <SkuInput control={control} />
      <StockInput control={control} />
      <PriceInput control={control} storeValue={false} />
      <CostInput control={control} storeValue={false} tooltipText={t('variantCostHint')} />
    </Layout>
  );
}
