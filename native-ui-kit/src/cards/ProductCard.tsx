/*
 * Draws a shop product with its picture, price, optional old price and discount tag, name, and a
 * button to add it. There are two separate actions: pressing the card calls `onPress`, and
 * pressing the button calls `onPressButton` alone. An outer pressable catches touches anywhere on
 * the card, while an inner one around the product's details is what keyboards and screen readers
 * meet. `disabled` stops both actions and greys the card.
 */
import {
  Image,
  Pressable,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {PrimaryButton} from '../buttons/PrimaryButton';
import {FittingText} from '../calculator/FittingText';
import type {IconName} from '../icons/Icon';
import {If} from '../layout/If';
import {format} from '../money/format';
import {formatCurrency} from '../money/formatCurrency';
import {Tag, TagColor, type TagColorValue, type TagVariant} from '../tags/Tag';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {Typography, type TypographyProps} from '../typography/Typography';

type TextSize = TypographyProps['variant'];

interface ProductCardProps {
  image?: ImageSourcePropType;
  currentPrice?: number;
  /**
   * Left out when undefined. A price of 0 counts as given and is drawn struck through.
   */
  oldPrice?: number;
  /** A percentage; a reduction is negative. */
  discount?: number;
  name?: string;
  /** Currency code, such as "COP". */
  countryCode?: string;
  buttonLabel?: string;
  buttonIcon?: IconName;
  tagColor?: TagColorValue;
  priceVariant?: TextSize;
  oldPriceVariant?: TextSize;
  discountVariant?: TagVariant;
  nameVariant?: TextSize;
  width?: number;
  disabled?: boolean;
  /**
   * Without it the details are no longer announced as a button and can't be pressed, though the
   * add button still works.
   */
  onPress?: () => void;
  onPressButton?: () => void;
  containerStyles?: StyleProp<ViewStyle>;
  imageContainerStyles?: StyleProp<ViewStyle>;
  imageStyles?: StyleProp<ImageStyle>;
  priceContainerStyles?: StyleProp<ViewStyle>;
  priceStyles?: StyleProp<TextStyle>;
  oldPriceStyles?: StyleProp<TextStyle>;
  /**
   * Goes on two rows, the one with the tag and the one with the name.
   */
  tagContainerStyles?: StyleProp<ViewStyle>;
}

export function ProductCard({
  image,
  currentPrice = 0,
  oldPrice,
  discount,
  name,
  countryCode = 'COP',
  buttonLabel = 'Agregar',
  buttonIcon = 'PlusCircleIcon',
  tagColor = TagColor.DANGER,
  priceVariant = 'm',
  oldPriceVariant = 's',
  discountVariant = 's',
  nameVariant = 's',
  width = resPx(152),
  disabled = false,
  onPress,
  onPressButton,
  containerStyles,
  imageContainerStyles,
  imageStyles,
  priceContainerStyles,
  priceStyles,
  oldPriceStyles,
  tagContainerStyles,
}: ProductCardProps) {
  const {style} = useThemedStyleAdapter(createStyles, {width, disabled});
  // Removes white space, including the non-breaking kind that currency formats often use, so "$
  // 1.500" becomes "$1.500" and can't wrap in the middle.
  const writePrice = (price: number) => formatCurrency(price, countryCode).replace(/\s/g, '');
  // Compared with undefined so that a discount of 0 is still formatted instead of being taken for
  // no discount.
  const discountText = discount === undefined ? undefined : format(discount, {suffix: '%'});

  // The button sits inside the outer pressable. On the web its click would bubble up and run
  // `onPress` as well, so adding a product would also open whatever the card leads to.
  const pressButton = (event: GestureResponderEvent) => {
    event.stopPropagation();
    onPressButton?.();
  };

  // The outer pressable is kept out of the tab order and the accessibility tree, or the same
  // action would be met twice. The spoken label joins name, price and discount, and
  // `filter(Boolean)` drops missing ones so that no stray comma is left. `oldPrice ?? 0` is needed
  // because the children of `If` are evaluated even when its condition is false.
  return (
    <Pressable accessible={false} tabIndex={-1} disabled={disabled} onPress={onPress} testID="product-card">
      <View style={[style.card, containerStyles]}>
        {/* Apart from the card, as a button can't hold another one. */}
        <Pressable
          role={onPress && 'button'}
          aria-label={[name, writePrice(currentPrice), discountText].filter(Boolean).join(', ')}
          disabled={disabled || !onPress}
          onPress={onPress}
        >
          <View style={[style.pictureRow, imageContainerStyles]}>
            <Image source={image} alt="" style={[style.picture, imageStyles]} testID="product-image" />
          </View>
          <View style={[style.priceRow, priceContainerStyles]}>
            <FittingText variant={priceVariant} fontWeight="800" textStyle={[style.price, priceStyles]}>
              {writePrice(currentPrice)}
            </FittingText>
            <If condition={oldPrice !== undefined}>
              <Typography variant={oldPriceVariant} textStyle={[style.oldPrice, oldPriceStyles]}>
                {writePrice(oldPrice ?? 0)}
              </Typography>
            </If>
          </View>
          <View style={[style.tagRow, tagContainerStyles]}>
            <If condition={discountText}>
              <Tag variant={discountVariant} color={disabled ? TagColor.NEUTRAL : tagColor} label={discountText} />
            </If>
          </View>
          <View style={[style.tagRow, tagContainerStyles]}>
            <Typography variant={nameVariant} fontWeight="800" numberOfLines={2} textStyle={style.name}>
              {name}
            </Typography>
          </View>
        </Pressable>
        <PrimaryButton
          icon={buttonIcon}
          text={buttonLabel}
          size="SMALL"
          colorScheme="SECONDARY"
          containerStyle={style.button}
          disabled={disabled}
          onPress={pressButton}
        />
      </View>
    </Pressable>
  );
}

function createStyles({colors, spacing, corners, width, disabled}: TallimoTheme & {width: number; disabled: boolean}) {
  const {white, gray_200, gray_300, gray_600, gray_900} = colors.neutrals;
  // Name, price and old price share this colour, so they grey together; the tag is switched to
  // neutral separately in the component.
  const color = disabled ? gray_600 : gray_900;

  // `tagRow` has a minimum height and is drawn even without a discount. Cards with and without a
  // tag therefore keep their names level when they stand side by side.
  return StyleSheet.create({
    card: {
      width,
      padding: spacing.xxs,
      borderWidth: resPx(2),
      borderColor: gray_300,
      borderRadius: corners.l,
      backgroundColor: disabled ? gray_200 : white,
    },
    pictureRow: {flexDirection: 'row', justifyContent: 'center', marginBottom: spacing.xxxs},
    picture: {width: resPx(88), height: resPx(88), aspectRatio: 1},
    priceRow: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', marginBottom: spacing.xxxs},
    price: {color, marginRight: spacing.xxxs},
    oldPrice: {color, marginBottom: resPx(1), textDecorationLine: 'line-through', textDecorationStyle: 'solid'},
    tagRow: {flexDirection: 'row', minHeight: resPx(28), marginBottom: spacing.xxxs},
    name: {color, flexShrink: 1},
    button: {padding: 0},
  });
}
