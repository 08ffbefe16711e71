import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {FittingText} from 'native-ui-kit/calculator/FittingText';
import {Pressable, StyleSheet, View, type ImageSourcePropType} from 'react-native';
import {AppImage, type ImageKey} from '@/modules/core/design/images/AppImage';

export interface ProductCardProps {
  id: string;
  name: string;
  quantity: string;
  total: string;
  /** The price or cost of one. */
  value: string;
  image?: ImageKey | ImageSourcePropType;
  onPress?: () => void;
}

/** A line of what was sold or bought. */
export function ProductCard({name, quantity, total, value, image, onPress}: ProductCardProps) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <Pressable
      // Phones would read it as a button that is switched off.
      accessible={Boolean(onPress)}
      focusable={Boolean(onPress)}
      role={onPress && 'button'}
      disabled={!onPress}
      onPress={onPress}
      style={style.row}
    >
      {image && <AppImage source={image} style={style.image} />}
      <View style={style.column}>
        <Typography variant="s" numberOfLines={2}>
          {name}
        </Typography>
        <Typography variant="xs">{quantity}</Typography>
      </View>
      <View style={[style.column, style.end]}>
        <FittingText variant="s">{total}</FittingText>
        <FittingText variant="xs">{value}</FittingText>
      </View>
    </Pressable>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs, backgroundColor: colors.neutrals.white},
    image: {width: resPx(40), height: resPx(40), borderRadius: corners.m},
    column: {flex: 1},
    end: {alignItems: 'flex-end'},
  });
