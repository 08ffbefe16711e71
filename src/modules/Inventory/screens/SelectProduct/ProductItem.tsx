import {useNavigation} from '@react-navigation/native';
import {memo} from 'react';
import {addProductAmount, removeSelectedProduct, setProductAmount} from '@/modules/Cart/productLines';
import {useProductSelection} from '@/modules/Cart/useProductSelection';
import {SplitIOTreatmentNames} from '@/modules/core/featureFlags/treatmentNames';
import {useSplitIO} from '@/modules/core/featureFlags/useSplitIO';
import {useStoreCountry} from '@/modules/core/format/useStoreCountry';
import {QuantityInput} from '@/modules/Inventory/components/QuantityInput';
import type {Product} from '@/modules/Inventory/types';
import {findPrices} from '@/modules/Inventory/utils/findPrices';
import {formatPrice} from '@/modules/Inventory/utils/formatPrice';
import {calculateRemainingStock} from './calculateRemainingStock';
import {ExpenseCard} from './ExpenseCard';
import {SelectQuantity} from './SelectQuantity';

interface ProductItemProps {
  item: Product;
  isSale: boolean;
  /** Nobody counts the dishes of a restaurant. */
  hasStock: boolean;
}

/** A product to be chosen. Each tap adds one; combinations are chosen in a sheet of their own. */
export const ProductItem = memo(function ProductItem({item, isSale, hasStock}: ProductItemProps) {
  const navigation = useNavigation();
  const {country} = useStoreCountry();
  const {clientStateOn: isFolding} = useSplitIO(SplitIOTreatmentNames.AppVariantsFeature);
  const {line, quantity, recordedQuantity} = useProductSelection(item);
  const {productId, name, imageUrl, stock, hasVariants} = item;

  const remainingStock = calculateRemainingStock({
    currentStock: stock,
    selectedQuantity: quantity,
    backupAmount: recordedQuantity,
    isSale,
  });

  const choose = () => {
    if (hasVariants) navigation.navigate('SelectProductQuantityVariants', {productId, isSale});
    else addProductAmount(item);
  };
  const changeQuantity = (changed: number) => {
    if (changed === quantity) return;
    if (changed > 0) setProductAmount(line ?? item, changed);
    else if (line) removeSelectedProduct(line.id);
  };

  return (
    <ExpenseCard
      name={name}
      image={imageUrl}
      price={formatPrice(findPrices(item, isSale ? 'price' : 'cost'), country)}
      stock={hasStock ? remainingStock : undefined}
      isSelected={quantity > 0 || line !== undefined}
      hasStepper={!hasVariants}
      onPress={choose}
    >
      {isFolding || hasVariants ? (
        <SelectQuantity
          name={name}
          quantity={quantity}
          onPressInitialButton={choose}
          onChangeQuantity={hasVariants ? undefined : changeQuantity}
        />
      ) : (
        <QuantityInput quantity={quantity} onChangeQuantity={changeQuantity} isReportedAtEnd noValidation />
      )}
    </ExpenseCard>
  );
});
