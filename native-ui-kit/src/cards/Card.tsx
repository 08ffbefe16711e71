import {
  Image,
  Platform,
  StyleSheet,
  TouchableOpacity,
  View,
  type DimensionValue,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {Icon} from '../icons/Icon';
import {cardShadow} from '../theme/cardShadow';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {sayChosen} from '../typography/spokenState';
import {FontTypes} from '../typography/tables';
import {Typography, type TypographyProps} from '../typography/Typography';

/** A card with this description looks greyer than the others. */
const PAYMENT_LINK = 'Link de pago';

interface CardProps {
  type?: 'row' | 'column';
  title?: string;
  titleColor?: string;
  titleSize?: TypographyProps['variant'];
  titleMarginBottom?: number;
  customTitleStyle?: StyleProp<TextStyle>;
  tag?: string;
  description?: string;
  descriptionHighlight?: string;
  descriptionColor?: string;
  customDescriptionStyle?: StyleProp<TextStyle>;
  icon?: ImageSourcePropType;
  iconWidth?: number;
  iconHeight?: number;
  iconContainerWidth?: number;
  iconContainerHeight?: number;
  iconContainerStyle?: StyleProp<ViewStyle>;
  textContainerWidth?: DimensionValue;
  width?: DimensionValue;
  height?: DimensionValue;
  borderWidth?: number;
  containerBorderColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  shadow?: boolean;
  selected?: boolean;
  isSale?: boolean;
  chevronIcon?: boolean;
  colorChevronIcon?: string;
  disabled?: boolean;
  activeOpacity?: number;
  testId?: string;
  onPress?: () => void;
}

export function Card({
  type = 'row',
  title,
  titleColor,
  titleSize = 's',
  titleMarginBottom,
  customTitleStyle,
  tag,
  description,
  descriptionHighlight,
  descriptionColor,
  customDescriptionStyle,
  icon,
  iconWidth,
  iconHeight,
  iconContainerWidth,
  iconContainerHeight,
  iconContainerStyle,
  textContainerWidth,
  width,
  height,
  borderWidth = 0.5,
  containerBorderColor,
  containerStyle,
  shadow = false,
  selected = false,
  isSale = false,
  chevronIcon = false,
  colorChevronIcon,
  disabled = false,
  activeOpacity = 0.9,
  testId = 'card-test-id',
  onPress,
}: CardProps) {
  const {style} = useThemedStyleAdapter(createStyles, {
    type,
    selected,
    isSale,
    disabled,
    shadow,
    borderWidth,
    containerBorderColor,
    descriptionColor,
    isPaymentLink: description === PAYMENT_LINK,
  });

  const renderTitle = () => (
    <View style={style.titleRow}>
      <Typography
        variant={titleSize}
        fontFamily={FontTypes.Bold}
        textStyle={[
          style.title,
          titleColor && {color: titleColor},
          {marginBottom: titleMarginBottom},
          customTitleStyle,
        ]}
      >
        {title}
      </Typography>
      {tag ? (
        <View style={style.tag}>
          <Typography variant="xs" fontFamily={FontTypes.Bold} textStyle={style.tagText}>
            {tag}
          </Typography>
        </View>
      ) : null}
    </View>
  );

  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...sayChosen(selected)}
      activeOpacity={activeOpacity}
      disabled={disabled}
      onPress={onPress}
      style={[style.card, {width, height}, containerStyle]}
      testID={testId}
    >
      {icon && (
        <View style={[style.iconBox, {width: iconContainerWidth, height: iconContainerHeight}, iconContainerStyle]}>
          <Image
            source={icon}
            resizeMode={isSale ? 'contain' : 'cover'}
            alt=""
            style={{width: iconWidth, height: iconHeight}}
            testID={`image-${testId}`}
          />
        </View>
      )}
      <View style={[style.texts, {width: textContainerWidth}]}>
        {title ? renderTitle() : null}
        {description ? (
          <>
            <Typography textStyle={[style.description, customDescriptionStyle]} testID={`description-${testId}`}>
              {description}
            </Typography>
            {descriptionHighlight ? (
              <Typography textStyle={[style.description, style.highlight, customDescriptionStyle]}>
                {descriptionHighlight}
              </Typography>
            ) : null}
          </>
        ) : null}
      </View>
      {chevronIcon && (
        <Icon name="StretchedChevronRight" fill={colorChevronIcon ?? style.chevron.color} testID="icon-testID" />
      )}
      {selected && !isSale && (
        <View style={style.tick}>
          <Icon name="TickCircleIcon" />
        </View>
      )}
    </TouchableOpacity>
  );
}

interface StyleValues {
  type: 'row' | 'column';
  selected: boolean;
  isSale: boolean;
  disabled: boolean;
  shadow: boolean;
  borderWidth: number;
  containerBorderColor?: string;
  descriptionColor?: string;
  isPaymentLink: boolean;
}

function createStyles({colors, spacing, corners, typographies, ...values}: TallimoTheme & StyleValues) {
  const {white, gray_100, gray_200, gray_400, gray_500, gray_600, gray_700} = colors.neutrals;
  const {tertiary_600} = colors.tertiary;
  const {info} = colors.semantic;
  const {type, selected, isSale, isPaymentLink} = values;
  const isRow = type === 'row';
  const radius = isRow ? corners.l : corners.m;

  const border = selected
    ? {borderWidth: isSale ? resPx(2) : 1, borderColor: isPaymentLink ? gray_100 : tertiary_600}
    : {
        borderWidth: values.borderWidth,
        borderColor: isPaymentLink ? gray_400 : (values.containerBorderColor ?? gray_500),
      };

  const findDescriptionColor = () => {
    if (values.disabled) return gray_600;
    return values.descriptionColor ?? (isPaymentLink ? gray_600 : gray_700);
  };
  const isDescriptionBold = isSale ? Platform.OS !== 'ios' : !isRow;

  return StyleSheet.create({
    card: {
      ...(values.shadow && cardShadow),
      ...border,
      flexDirection: type,
      alignItems: 'center',
      justifyContent: 'space-around',
      padding: spacing.s,
      paddingBottom: spacing.m,
      borderRadius: radius,
      backgroundColor: isPaymentLink ? gray_200 : white,
    },
    iconBox: {
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: corners.m,
      ...(isRow ? {marginRight: spacing.xs} : {marginBottom: spacing.xs}),
    },
    texts: {flexShrink: 1, maxWidth: '100%'},
    titleRow: {flexDirection: 'row', alignItems: 'center'},
    title: {flexShrink: 1, color: colors.secondary.secondary_500},
    tag: {
      height: resPx(20),
      marginLeft: resPx(24),
      paddingVertical: resPx(2),
      paddingHorizontal: resPx(8),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: resPx(12),
      backgroundColor: info.info_100,
    },
    tagText: {fontSize: resPx(12), lineHeight: resPx(16), color: info.info_700},
    description: {
      ...typographies.s,
      fontFamily: isDescriptionBold ? FontTypes.Bold : FontTypes.Regular,
      textAlign: isRow ? 'left' : 'center',
      color: findDescriptionColor(),
    },
    highlight: {fontFamily: FontTypes.Bold},
    chevron: {color: gray_700},
    tick: {
      position: 'absolute',
      top: 0,
      right: -1,
      width: resPx(28),
      height: resPx(28),
      alignItems: 'center',
      justifyContent: 'center',
      borderTopRightRadius: radius,
      borderBottomLeftRadius: corners.l,
      backgroundColor: tertiary_600,
    },
  });
}
