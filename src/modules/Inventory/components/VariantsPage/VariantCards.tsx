/*
 * Draws one combination of a product as a card with its name, price, stock and a slot for buttons
 * at the end. Both exported cards wrap the same StockDisplayCard and differ in what they put into
 * that slot and in whether the card is disabled. The card of a live combination only navigates, so
 * the deletion itself is left to the screen it opens. The card of a deleted one hands its id to
 * the caller's onRestore and changes nothing by itself.
 */
import {useNavigation} from '@react-navigation/native';
import {Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {memo, type ReactNode} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {Card} from '@/modules/core/design/Card';
import {RoundedButton} from '@/modules/core/design/icons/RoundedButton';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {StockChip} from '@/modules/Inventory/components/ProductList/StockChip';
import type {ProductVariant} from '@/modules/Inventory/types';
import {nameCombination} from '@/modules/Inventory/utils/variantOptions';
import {useFormatQuantity} from '@/modules/core/format/useFormatQuantity';
import {BUTTON_SIZE, CardActions, ICON_SIZE} from './CardActions';

/**
 * The memo lets a re-render of the list pass by a card whose variant is still the same object, so
 * a change has to arrive as a new object to be seen here.
 */
export const VariantTypeCard = memo(function VariantTypeCard({variant}: {variant: ProductVariant}) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const navigation = useNavigation();
  const {id} = variant;

  return (
    <StockDisplayCard variant={variant}>
      <CardActions
        deleteLabel={t('deleteVariantOptions.ctaDeleteLabel')}
        editLabel={t('editVariant')}
        onDelete={() => navigation.navigate('ConfirmDeleteVariant', {variantId: id})}
        onEdit={() => navigation.navigate('EditVariant', {id, variantTitle: nameCombination(variant)})}
      />
    </StockDisplayCard>
  );
});

interface DeletedTypeCardProps {
  variant: ProductVariant;
  onRestore: (id: string) => void;
}

export function DeletedTypeCard({variant, onRestore}: DeletedTypeCardProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});

  return (
    <StockDisplayCard isDisabled variant={variant}>
      <RoundedButton
        icon="addition"
        iconSize={ICON_SIZE}
        size={BUTTON_SIZE}
        accessibilityLabel={t('addVariant')}
        onPress={() => onRestore(variant.id)}
      />
    </StockDisplayCard>
  );
}

interface StockDisplayCardProps {
  variant: ProductVariant;
  isDisabled?: boolean;
  /** The buttons at its end. */
  children: ReactNode;
}

/** A combination with its price and stock. */
function StockDisplayCard({variant, isDisabled = false, children}: StockDisplayCardProps) {
  // The stock text gets the raw number as count, by which i18next picks the plural form, and the
  // formatted number as the value to insert.
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.variants'});
  // isDisabled joins the theme as an argument of createStyles, where it turns the name from the
  // secondary colour to grey.
  const {style} = useThemedStyleAdapter(createStyles, {isDisabled});
  const {formatCurrency} = useFormatCurrency();
  const {formatQuantity} = useFormatQuantity();
  const {price, stock} = variant;
  const name = nameCombination(variant);

  return (
    <Card role="group" aria-label={name} isDisabled={isDisabled} style={style.card}>
      <View style={style.texts}>
        <Typography fontWeight="800" textStyle={style.name}>
          {name}
        </Typography>
        <Typography variant="s" numberOfLines={1}>
          {formatCurrency(price)}
        </Typography>
        <StockChip stockText={t('stock', {count: stock, stock: formatQuantity(stock)})} stockUnits={stock} />
      </View>
      {children}
    </Card>
  );
}

const createStyles = ({colors, spacing, isDisabled}: TallimoTheme & {isDisabled: boolean}) =>
  StyleSheet.create({
    card: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
    texts: {flex: 1, gap: spacing.xxxs},
    name: {color: isDisabled ? colors.neutrals.gray_700 : colors.secondary.secondary_700},
  });
