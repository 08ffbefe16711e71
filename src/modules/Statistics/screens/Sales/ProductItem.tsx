/*
 * Draws one row of the sales list: a medal chip for the most sold product, then its picture, name
 * and trend, the amount it brought in and the quantity sold. Chip, name and trend are left out
 * when the item has nothing for them; the picture has a fallback instead.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {memo} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {Chip} from '@/modules/Statistics/components/Chip';
import {StatRow, StatRowTitle} from '@/modules/Statistics/components/StatRow';
import {StatTrend} from '@/modules/Statistics/components/StatTrend';
import type {SoldProduct} from '@/modules/Statistics/types';
import {calculateSalesTrend} from '@/modules/Statistics/utils/trends';
import {useFormatQuantity} from '@/modules/core/format/useFormatQuantity';

interface ProductItemProps {
  item: SoldProduct;
  testID?: string;
}

/** What one product brought in. */
export const ProductItem = memo(function ProductItem({item, testID = 'product-item'}: ProductItemProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'statistics'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {formatCurrency} = useFormatCurrency();
  const {formatQuantity} = useFormatQuantity();
  // A missing quantity counts as 1, a missing amount as 0. The margin gets no default, because the
  // check for a number below tells 0, which is shown as a trend, from null or undefined, which are
  // not.
  const {productName, imageUrl, totalSales = 0, totalSalesMargin, quantitySold = 1, mostSold} = item;

  // In the last line count stays a plain number, from which i18next picks singular or plural,
  // while units carries the formatted text.
  return (
    <StatRow testID={testID}>
      {mostSold && <Chip variant="yellow" icon="medal" text={t('mostSold')} testID={`${testID}-most-sold`} />}
      <StatRowTitle>
        <AppImage
          source={imageUrl ? {uri: imageUrl} : 'core.fallbackPurple'}
          width={resPx(32)}
          height={resPx(32)}
          style={style.image}
          testID={`${testID}-image`}
        />
        {productName ? (
          <Typography fontWeight="800" numberOfLines={2} textStyle={style.name} testID={`${testID}-name`}>
            {productName}
          </Typography>
        ) : null}
        {typeof totalSalesMargin === 'number' && (
          <StatTrend
            percentage={String(totalSalesMargin)}
            trend={calculateSalesTrend(totalSalesMargin)}
            testID={`${testID}-margin`}
          />
        )}
      </StatRowTitle>
      <Typography testID={`${testID}-total-sales`}>{formatCurrency(totalSales)}</Typography>
      <Typography variant="s" testID={`${testID}-quantity`}>
        {t('quantitySold', {count: quantitySold, units: formatQuantity(quantitySold)})}
      </Typography>
    </StatRow>
  );
});

const createStyles = ({corners}: TallimoTheme) =>
  StyleSheet.create({
    image: {borderRadius: corners.m},
    // Or a browser makes room for the longest word.
    name: {flex: 1, minWidth: 0},
  });
