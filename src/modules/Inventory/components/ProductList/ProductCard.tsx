import {resPx, Typography, useTheme, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {StockChip} from './StockChip';

export interface ProductCardProps {
  name: string;
  price: string;
  image?: string;
  stock: string;
  stockUnits: number;
  isSelected?: boolean;
  onPress: () => void;
}

/** A dish or drink of a restaurant, whose stock nobody counts. */
export const MenuCard = ({name, price, ...card}: ProductCardProps) => (
  <CardFrame {...card} height={CARD_HEIGHTS.menu} pictureSize={resPx(40)}>
    <ProductName name={name} isBold />
    <Price price={price} />
  </CardFrame>
);

export const InventoryCard = ({name, price, stock, stockUnits, ...card}: ProductCardProps) => (
  <CardFrame {...card} height={CARD_HEIGHTS.inventory} pictureSize={resPx(86)}>
    <ProductName name={name} />
    <StockChip stockText={stock} stockUnits={stockUnits} />
    <Price price={price} isBold />
  </CardFrame>
);

/** The list finds its way by them, without measuring each card. */
export const CARD_HEIGHTS = {menu: resPx(68), inventory: resPx(106)};

interface CardFrameProps extends Pick<ProductCardProps, 'image' | 'isSelected' | 'onPress'> {
  height: number;
  pictureSize: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The picture of a product beside what is said of it. */
export function CardFrame({
  image,
  isSelected = false,
  onPress,
  height,
  pictureSize,
  style: ownStyle,
  children,
}: CardFrameProps) {
  const {style} = useThemedStyleAdapter(createStyles, {isSelected});

  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({pressed}) => [style.card, {height}, pressed && style.pressed, ownStyle]}
    >
      <AppImage
        source={image ? {uri: image} : 'core.fallbackPurple'}
        style={style.picture}
        width={pictureSize}
        height={pictureSize}
      />
      <View style={style.texts}>{children}</View>
    </Pressable>
  );
}

export const ProductName = ({name, isBold = false}: {name: string; isBold?: boolean}) => (
  <Typography numberOfLines={1} fontWeight={isBold ? '800' : undefined}>
    {name}
  </Typography>
);

function Price({price, isBold = false}: {price: string; isBold?: boolean}) {
  const {gray_800} = useTheme().theme.colors.neutrals;
  return (
    <Typography variant="s" numberOfLines={1} fontWeight={isBold ? '800' : undefined} color={gray_800}>
      {price}
    </Typography>
  );
}

function createStyles({colors, corners, spacing, isSelected}: TallimoTheme & {isSelected: boolean}) {
  const {white, gray_300, gray_500} = colors.neutrals;

  return StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      width: '100%',
      padding: spacing.xs,
      borderWidth: 2,
      borderColor: isSelected ? gray_300 : gray_500,
      borderRadius: corners.l,
      backgroundColor: isSelected ? gray_300 : white,
    },
    pressed: {opacity: 0.6},
    picture: {borderRadius: corners.m},
    texts: {flex: 1, height: '100%', justifyContent: 'space-between', marginLeft: spacing.xs},
  });
}
