/*
 * Shows a row of product pictures that ends in a "+N" tile when there are more than fit. The
 * strip's width follows the number of tiles, so a short list keeps the spacing of a full one.
 */
import {Image, ScrollView, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {If} from '../layout/If';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {Typography} from '../typography/Typography';

export interface ProductImageListProps {
  /**
   * Picture addresses, in drawing order. Repeats are allowed, as the key includes the position.
   */
  items: string[];
  /** Most tiles shown, the one that counts the rest included. */
  maxItems?: number;
  disabled?: boolean;
  listContainerStyle?: StyleProp<ViewStyle>;
}

export function ProductImageList({items, maxItems = 5, disabled = false, listContainerStyle}: ProductImageListProps) {
  const {style} = useThemedStyleAdapter(productListStyles, {disabled});
  const hasRest = items.length > maxItems;
  // The counting tile uses up one of the places. With 8 items and a maximum of 5, four pictures
  // are shown and the last tile reads "+4"; with exactly 5, all five are shown and there is no
  // counter.
  const shownItems = hasRest ? items.slice(0, maxItems - 1) : items;
  // Sets the width of the strip: 3 tiles out of 5 take 60%, so `space-between` doesn't push them
  // to the far edges.
  const tiles = shownItems.length + (hasRest ? 1 : 0);

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[style.strip, {width: `${(100 / maxItems) * tiles}%`}, listContainerStyle]}
    >
      {shownItems.map((uri, index) => (
        <Image key={`${uri}-${index}`} source={{uri}} alt="" style={style.picture} />
      ))}
      <If condition={hasRest}>
        <View style={style.rest}>
          <Typography variant="s" fontWeight="800" numberOfLines={1}>
            {`+${items.length - shownItems.length}`}
          </Typography>
        </View>
      </If>
    </ScrollView>
  );
}

function productListStyles({colors, corners, disabled}: TallimoTheme & {disabled: boolean}) {
  // Shared by pictures and counter so that the last tile lines up with the rest.
  const tile = {width: resPx(53), height: resPx(53), borderRadius: corners.m};

  return StyleSheet.create({
    strip: {flexDirection: 'row', justifyContent: 'space-between'},
    picture: {...tile, backgroundColor: disabled ? colors.neutrals.white : undefined},
    rest: {...tile, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.neutrals.gray_300},
  });
}
