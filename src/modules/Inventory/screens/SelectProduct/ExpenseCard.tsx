import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {FittingText} from 'native-ui-kit/calculator/FittingText';
import type {ReactNode} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {
  CARD_HEIGHTS,
  CardFrame,
  ProductName,
  type ProductCardProps,
} from '@/modules/Inventory/components/ProductList/ProductCard';
import {StockChip} from '@/modules/Inventory/components/ProductList/StockChip';
import {useFormatQuantity} from '@/modules/core/format/useFormatQuantity';

interface ExpenseCardProps extends Omit<ProductCardProps, 'stock' | 'stockUnits'> {
  /** What will be left; absent where nobody counts. */
  stock?: number;
  /** Says how many are chosen, and changes it. */
  children: ReactNode;
  /** Leaves room for one in place of a small button. */
  hasStepper: boolean;
}

export function ExpenseCard({
  name,
  image,
  price,
  stock,
  isSelected = false,
  hasStepper,
  onPress,
  children,
}: ExpenseCardProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {formatQuantity} = useFormatQuantity();
  const {style} = useThemedStyleAdapter(createStyles, {isSelected, hasStepper});

  return (
    <View role="group" aria-label={name}>
      <CardFrame
        image={image}
        height={CARD_HEIGHTS.inventory}
        pictureSize={resPx(86)}
        style={style.card}
        onPress={onPress}
      >
        {/* Close together, or a long stock would reach under the stepper. */}
        <View style={style.heading}>
          <ProductName name={name} />
          {stock !== undefined && (
            <StockChip
              stockText={stock === 0 ? t('notInStock') : t('stock', {count: stock, stock: formatQuantity(stock)})}
              stockUnits={stock}
            />
          )}
        </View>
        <View style={style.price}>
          <FittingText fontWeight="800">{price}</FittingText>
        </View>
      </CardFrame>
      {/* Beside the card's own button: one button can't hold another. */}
      <View style={style.quantity}>{children}</View>
    </View>
  );
}

function createStyles({
  colors,
  spacing,
  isSelected,
  hasStepper,
}: TallimoTheme & {isSelected: boolean; hasStepper: boolean}) {
  return StyleSheet.create({
    card: {borderColor: isSelected ? colors.semantic.success.success_500 : colors.neutrals.gray_500},
    heading: {gap: resPx(2)},
    price: {marginRight: resPx(hasStepper ? 136 : 72)},
    quantity: {position: 'absolute', right: spacing.xs + 2, bottom: spacing.xs + 2},
  });
}
