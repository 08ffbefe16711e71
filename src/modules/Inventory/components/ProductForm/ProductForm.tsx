import {FontTypes, TopAlert, Typography, useTheme} from 'native-ui-kit';
import {Trans, useTranslation} from 'react-i18next';
import {useLeaveGuard} from '@/modules/core/navigation/useLeaveGuard';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import {ProductFormInputs, type ProductFormInputsProps} from './ProductFormInputs';
import {RestaurantProductFormInputs} from './RestaurantProductFormInputs';

interface ProductFormProps extends ProductFormInputsProps {
  hasUnsavedChanges: boolean;
  isSaving: boolean;
}

/** The fields of a new product or of one that is being changed, which aren't left by mistake. */
export function ProductForm({hasUnsavedChanges, isSaving, ...inputs}: ProductFormProps) {
  const {isRestaurant} = useIsStoreTypeRestaurant();
  useLeaveGuard({hasUnsavedChanges, isSaving, onDiscard: useNewVariantStore.getState().reset});

  return (
    <>
      {inputs.hasVariants && <VariantsHint />}
      {isRestaurant ? (
        <RestaurantProductFormInputs control={inputs.control} setValue={inputs.setValue} />
      ) : (
        <ProductFormInputs {...inputs} />
      )}
    </>
  );
}

function VariantsHint() {
  const {t} = useTranslation();
  const {info_700, info_900} = useTheme().theme.colors.semantic.info;

  return (
    <TopAlert
      type="info"
      withBorder
      textColor={info_700}
      fontFamily={FontTypes.Regular}
      text={
        <Trans
          t={t}
          i18nKey="inventory.productWithVariantsHint"
          components={{bold: <Typography variant="s" fontWeight="800" color={info_900} />}}
        />
      }
    />
  );
}
