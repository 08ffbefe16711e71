/*
 * Draws one figure as a white card. The type guards pick one of two layouts: a product with its
 * picture and name, or earnings with their change and what they are compared with. Both share the
 * same label and value.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {FittingText} from 'native-ui-kit/calculator/FittingText';
import {StyleSheet, View} from 'react-native';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {StatisticsVariationBadge} from './StatisticsVariationBadge';
import {isEarningsCard, isProductCard, type StatisticsCardData} from './useStatisticsData';

/** One figure of the store. A kind that this version doesn't know leaves its frame empty. */
export function StatisticsCard({card}: {card: StatisticsCardData}) {
  const {style} = useThemedStyleAdapter(createStyles);
  const {formatCurrency} = useFormatCurrency();

  // Label and value are made once for both layouts and appear only where a layout places them; a
  // card of neither kind never shows them.
  const label = (
    <Typography variant="s" fontWeight="800" numberOfLines={2}>
      {card.label}
    </Typography>
  );
  // A missing value counts as 0 and is shown as such. The change is treated differently: only
  // undefined hides its badge, so a change of 0 keeps it.
  const value = (
    <FittingText fontWeight="800" textStyle={style.value}>
      {formatCurrency(card.value ?? 0)}
    </FittingText>
  );

  return (
    <View style={style.card}>
      {isProductCard(card) && (
        <>
          {label}
          <View style={style.picture} testID={card.imageUrl ? 'product-image' : 'empty-product-image'}>
            <AppImage source={card.imageUrl ? {uri: card.imageUrl} : 'core.fallback'} alt="" />
          </View>
          <Typography variant="xs" numberOfLines={2}>
            {card.name}
          </Typography>
          {value}
        </>
      )}
      {isEarningsCard(card) && (
        <>
          {label}
          {value}
          {card.variation !== undefined && (
            <StatisticsVariationBadge value={card.variation} isPositive={card.isPositive} />
          )}
          <Typography variant="xs" numberOfLines={2} textStyle={style.comparison}>
            {card.comparisonLabel}
          </Typography>
        </>
      )}
    </View>
  );
}

/**
 * Two cards of 48% fit in a row and leave 4% between them. The minimum height, with the content
 * spread over it, keeps short cards from shrinking.
 */
const createStyles = ({colors, corners, spacing, typographies}: TallimoTheme) =>
  StyleSheet.create({
    card: {
      width: '48%',
      minHeight: resPx(160),
      justifyContent: 'space-between',
      padding: spacing.m,
      borderWidth: 2,
      borderColor: colors.neutrals.gray_300,
      borderRadius: corners.m,
      backgroundColor: colors.neutrals.white,
    },
    picture: {width: resPx(36), height: resPx(36), borderRadius: corners.s, overflow: 'hidden'},
    value: {...typographies.l, color: colors.neutrals.gray_900},
    comparison: {marginTop: spacing.m, color: colors.neutrals.gray_700},
  });
