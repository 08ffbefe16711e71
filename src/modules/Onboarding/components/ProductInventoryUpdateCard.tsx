import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Card} from 'native-ui-kit/v3';
import {useEffect, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {Animated, Easing, Platform, StyleSheet, View} from 'react-native';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';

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
      {showQuantity && (
        <View style={style.badge}>
          <CountDown from={previousQuantity} to={newQuantity} />
          <Typography variant="s" fontWeight="800">
            {t('units')}
          </Typography>
        </View>
      )}
    </Card>
  );
}

const ROW_HEIGHT = resPx(24);
/** More would only blur past. */
const MAX_STEPS = 20;

function CountDown({from, to}: {from: number; to: number}) {
  const {style} = useThemedStyleAdapter(createStyles);
  const [progress] = useState(() => new Animated.Value(0));
  const steps = Math.min(Math.max(0, Math.ceil(from - to)), MAX_STEPS);
  const numbers = [from, ...Array.from({length: steps}, (_, index) => to + steps - 1 - index)];

  useEffect(() => {
    const slide = Animated.timing(progress, {
      toValue: 1,
      delay: 700,
      duration: 800,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start();
    return () => slide.stop();
  }, [progress]);

  const translateY = progress.interpolate({inputRange: [0, 1], outputRange: [0, -steps * ROW_HEIGHT]});

  return (
    <View style={style.window} aria-label={String(to)}>
      <Animated.View aria-hidden style={{transform: [{translateY}]}}>
        {numbers.map((number, index) => (
          <Typography key={index} variant="s" fontWeight="800" textStyle={style.number}>
            {number}
          </Typography>
        ))}
      </Animated.View>
    </View>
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
    window: {height: ROW_HEIGHT, overflow: 'hidden'},
    number: {height: ROW_HEIGHT, lineHeight: ROW_HEIGHT, textAlign: 'right'},
  });
