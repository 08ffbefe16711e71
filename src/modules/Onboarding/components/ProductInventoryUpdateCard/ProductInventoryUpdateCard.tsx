import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Card} from 'native-ui-kit/v3';
import {useTranslation} from 'react-i18next';
import {Animated, StyleSheet, View} from 'react-native';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useFormatQuantity} from '@/modules/core/format/useFormatQuantity';
import {useInventoryAnimation} from './useInventoryAnimation';

interface ProductInventoryUpdateCardProps {
  productName?: string;
  totalAmount?: number;
  previousQuantity?: number;
  newQuantity?: number;
  showQuantity?: boolean;
}

/** A sold product, whose stock counts down to what is left. */
export function ProductInventoryUpdateCard({
  productName,
  totalAmount = 0,
  previousQuantity = 0,
  newQuantity = 0,
  showQuantity = true,
}: ProductInventoryUpdateCardProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.productInventoryUpdateCard'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {formatCurrency} = useFormatCurrency();

  return (
    <Card contentStyle={style.content}>
      <View style={style.product}>
        <Typography numberOfLines={1}>{productName || t('defaultProductName')}</Typography>
        <Typography variant="s" fontWeight="800">
          {formatCurrency(totalAmount)}
        </Typography>
      </View>
      {showQuantity && <QuantityBadge previousQuantity={previousQuantity} newQuantity={newQuantity} />}
    </Card>
  );
}

const ROW_HEIGHT = resPx(24);
/** More would only blur past. */
const MAX_STEPS = 20;

function QuantityBadge({previousQuantity, newQuantity}: {previousQuantity: number; newQuantity: number}) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.productInventoryUpdateCard'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {formatQuantity} = useFormatQuantity();
  const steps = Math.min(Math.max(0, Math.ceil(previousQuantity - newQuantity)), MAX_STEPS);
  const numbers = [previousQuantity, ...Array.from({length: steps}, (_, index) => newQuantity + steps - 1 - index)];
  const {animatedStyle, shadowStyle, slideStyle} = useInventoryAnimation({
    previousQuantity,
    newQuantity,
    distance: steps * ROW_HEIGHT,
  });

  return (
    <Animated.View style={[style.badge, animatedStyle]}>
      <Animated.View style={[style.shadow, shadowStyle]} />
      <View style={style.window} aria-label={formatQuantity(newQuantity)}>
        <Animated.View aria-hidden style={slideStyle}>
          {numbers.map((number, index) => (
            <Typography key={index} variant="s" fontWeight="800" textStyle={style.number}>
              {formatQuantity(number)}
            </Typography>
          ))}
        </Animated.View>
        <View style={[style.edge, style.top]} />
        <View style={[style.edge, style.bottom]} />
      </View>
      <Typography variant="s" fontWeight="800">
        {t('units', {count: newQuantity})}
      </Typography>
    </Animated.View>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    content: {gap: spacing.s},
    product: {flex: 1},
    badge: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.xxs,
      paddingHorizontal: spacing.xs,
      paddingVertical: spacing.xxxs,
      borderRadius: corners.m,
      backgroundColor: colors.primary.primary_100,
    },
    shadow: {
      ...StyleSheet.absoluteFill,
      borderRadius: corners.m,
      boxShadow: `0 2px 8px ${colors.primary.primary_400}`,
    },
    window: {height: ROW_HEIGHT, overflow: 'hidden'},
    number: {height: ROW_HEIGHT, lineHeight: ROW_HEIGHT, textAlign: 'right'},
    // The numbers fade in and out of the window.
    edge: {position: 'absolute', left: 0, right: 0, opacity: 0.8, backgroundColor: colors.primary.primary_100},
    top: {top: 0, height: resPx(3)},
    bottom: {bottom: 0, height: resPx(4)},
  });
