import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {Card} from '@/modules/core/design/Card';
import {useFormatQuantity} from '@/modules/core/format/useFormatQuantity';
import {StockChip} from './ProductList/StockChip';
import {QuantityInput} from './QuantityInput';

interface StockItemProps {
  label: string;
  /** Written as money. */
  price?: string;
  quantity: number;
  /** Gets each step and each typed number. */
  onQuantityChange: (quantity: number) => void;
  /** What lies on the shelf, for a chip below the price. */
  availableStock?: number;
  /** Small quantities stand out, unless they are what somebody buys. */
  noQuantityValidation?: boolean;
}

/** A product or one of its combinations, with the quantity that the user sets. */
export function StockItem({
  label,
  price,
  quantity,
  onQuantityChange,
  availableStock,
  noQuantityValidation,
}: StockItemProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {formatQuantity} = useFormatQuantity();
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <Card role="group" aria-label={label} style={style.row}>
      <View style={style.texts}>
        <Typography fontWeight="800">{label}</Typography>
        {price ? (
          <Typography variant="s" numberOfLines={1} adjustsFontSizeToFit>
            {price}
          </Typography>
        ) : null}
        {availableStock !== undefined && (
          <StockChip
            stockText={t('stock', {count: availableStock, stock: formatQuantity(availableStock)})}
            stockUnits={availableStock}
          />
        )}
      </View>
      <QuantityInput
        quantity={quantity}
        onChangeQuantity={onQuantityChange}
        noValidation={noQuantityValidation}
        customContainerStyle={style.quantity}
      />
    </Card>
  );
}

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
    texts: {flex: 1, gap: spacing.xxxs},
    quantity: {minWidth: resPx(120)},
  });
