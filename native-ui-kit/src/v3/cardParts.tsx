import {Children, isValidElement, type ReactElement, type ReactNode} from 'react';
import {
  Image,
  StyleSheet,
  TouchableOpacity,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {FontTypes} from '../typography/tables';
import {Typography} from '../typography/Typography';
import {Radio, type RadioProps} from './Radio';
import {useThemedStyleAdapterV1} from './useThemedStyleAdapterV1';

interface CardContainerProps<Value> {
  disabled?: boolean;
  value?: Value;
  onPress?: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A pressable row that reports its value. */
export function CardContainer<Value>({
  disabled = false,
  value,
  onPress,
  style: ownStyle,
  children,
}: CardContainerProps<Value>) {
  const {style} = useThemedStyleAdapterV1(cardContainerStyles);
  const radio = Children.toArray(children).find(isRadio);

  return (
    <TouchableOpacity
      accessibilityRole={radio ? 'radio' : 'button'}
      aria-checked={radio && radio.props.checked === true}
      activeOpacity={disabled ? 1 : 0.6}
      disabled={disabled}
      onPress={() => onPress?.(value as Value)}
      style={style.touchable}
    >
      <View style={[style.row, ownStyle]}>{children}</View>
    </TouchableOpacity>
  );
}

const isRadio = (child: ReactNode): child is ReactElement<RadioProps> => isValidElement(child) && child.type === Radio;

function cardContainerStyles({spacing}: TallimoTheme) {
  return StyleSheet.create({
    touchable: {flexGrow: 1, flexShrink: 1},
    row: {width: '100%', flexDirection: 'row', alignItems: 'center', columnGap: spacing.xs},
  });
}

interface CardContentProps {
  title?: string;
  description?: string;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** Drawn beside the title, such as a price. */
  children?: ReactNode;
}

export function CardContent({
  title,
  description,
  titleStyle,
  descriptionStyle,
  style: ownStyle,
  children,
}: CardContentProps) {
  const {style} = useThemedStyleAdapterV1(cardContentStyles);

  return (
    <View style={[style.box, ownStyle]}>
      <View style={style.titleRow}>
        {title && (
          <Typography variant="m" numberOfLines={1} ellipsizeMode="tail" textStyle={[style.title, titleStyle]}>
            {title}
          </Typography>
        )}
        {children && <View style={style.inline}>{children}</View>}
      </View>
      {description && (
        <Typography
          variant="s"
          numberOfLines={2}
          ellipsizeMode="tail"
          textStyle={[style.description, descriptionStyle]}
        >
          {description}
        </Typography>
      )}
    </View>
  );
}

function cardContentStyles({colors, spacing, typographies}: TallimoTheme) {
  const {gray_800, gray_900} = colors.neutrals;
  const inline = {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.xs} as const;

  return StyleSheet.create({
    box: {flex: 1, minWidth: 0},
    titleRow: {...inline, marginBottom: spacing.xs},
    inline,
    title: {...typographies.m, fontFamily: FontTypes.Bold, fontWeight: '700', color: gray_900},
    description: {...typographies.s, fontFamily: FontTypes.Regular, fontWeight: '400', color: gray_800},
  });
}

export function CardIcon({icon, style: ownStyle}: {icon?: ReactNode; style?: StyleProp<ViewStyle>}) {
  return (
    <View style={[cardIconStyles.box, ownStyle]}>
      <View style={cardIconStyles.icon}>{icon}</View>
    </View>
  );
}

const cardIconStyles = StyleSheet.create({
  box: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', padding: resPx(15)},
  icon: {width: resPx(24), height: resPx(24), alignItems: 'center', justifyContent: 'center'},
});

interface CardImageProps {
  source?: ImageSourcePropType | ReactElement;
  style?: StyleProp<ViewStyle>;
}

export function CardImage({source, style: ownStyle}: CardImageProps) {
  const {style} = useThemedStyleAdapterV1(cardImageStyles);

  return (
    <View style={[style.box, ownStyle]}>
      <View style={style.frame}>
        {isValidElement(source) ? (
          source
        ) : (
          <Image source={source as ImageSourcePropType} resizeMode="cover" alt="" style={style.picture} />
        )}
      </View>
    </View>
  );
}

function cardImageStyles({spacing, corners}: TallimoTheme) {
  return StyleSheet.create({
    box: {height: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center', padding: spacing.xxs},
    frame: {
      width: resPx(40),
      height: resPx(40),
      overflow: 'hidden',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: corners.m,
    },
    picture: {width: '100%', height: '100%'},
  });
}
