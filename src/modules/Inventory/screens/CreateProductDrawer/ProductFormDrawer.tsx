import {useTheme} from 'native-ui-kit';
import {ScrollView} from 'react-native';
import {useLeaveGuard} from '@/modules/core/navigation/useLeaveGuard';
import {useIsStoreTypeRestaurant} from '@/modules/core/stores/useIsStoreTypeRestaurant';
import {PriceInput} from '@/modules/Inventory/components/PriceInput';
import {ProductNameInput} from '@/modules/Inventory/components/ProductNameInput';
import {StockInput} from '@/modules/Inventory/components/StockInput';
import type {ProductFormState} from '@/modules/Inventory/hooks/useProductForm';

interface ProductFormDrawerProps extends Pick<ProductFormState, 'control'> {
  hasUnsavedChanges: boolean;
  isSaving: boolean;
}

export function ProductFormDrawer({control, ...changes}: ProductFormDrawerProps) {
  const {spacing} = useTheme().theme;
  const {isRestaurant} = useIsStoreTypeRestaurant();
  useLeaveGuard(changes);

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{gap: spacing.m}}>
      <ProductNameInput control={control} />
      <PriceInput control={control} />
      {!isRestaurant && <StockInput control={control} />}
    </ScrollView>
  );
}
