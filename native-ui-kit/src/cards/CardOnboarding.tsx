/*
 * Draws a pressable option with an optional icon, title and description, and marks it when it is
 * chosen. The card doesn't remember the choice: a press calls `handlePress`, and the caller
 * answers by passing a new `selected`. That one flag then drives the border, the corner tick, the
 * icon's background and what `sayChosen` adds for screen readers.
 */
import type {ComponentType} from 'react';
import {StyleSheet, TouchableOpacity, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {Icon as KitIcon} from '../icons/Icon';
import {phoneHeight, resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {PlainText} from '../typography/PlainText';
import {sayChosen} from '../typography/spokenState';

/**
 * The type parameter ties `iconStyles` to the properties of the `Icon` passed beside it, so a
 * mismatch is caught when compiling.
 */
interface CardOnboardingProps<IconProps extends object> {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  description?: string;
  Icon?: ComponentType<IconProps>;
  /** The properties that `Icon` is drawn with. */
  iconStyles?: IconProps;
  /**
   * Fills the box behind the icon, but only while the card is also selected.
   */
  iconVariationOnSelect?: boolean;
  selected?: boolean;
  cardStyles?: StyleProp<ViewStyle>;
  handlePress?: () => void;
  /**
   * Used as the test id and not drawn; the visible text is `title`.
   */
  name?: string;
}

export function CardOnboarding<IconProps extends object>({
  title,
  titleStyle,
  description,
  Icon,
  iconStyles,
  iconVariationOnSelect = false,
  selected = false,
  cardStyles,
  handlePress,
  name,
}: CardOnboardingProps<IconProps>) {
  const {style} = useThemedStyleAdapter(createStyles, {selected});

  // `cardStyles` comes last so that the caller can override the card's own look. `iconStyles` may
  // be missing even with an `Icon`: spreading undefined then passes no properties, and the cast is
  // there because the types can't express that.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...sayChosen(selected)}
      onPress={handlePress}
      style={[style.card, cardStyles]}
      testID={name}
    >
      {selected && (
        <View style={style.tick} testID="selectedIcon">
          <KitIcon name="TickCircleIcon" />
        </View>
      )}
      {Icon && (
        <View style={[style.iconBox, selected && iconVariationOnSelect && style.filledIconBox]}>
          <Icon {...(iconStyles as IconProps)} />
        </View>
      )}
      <View style={style.texts}>
        {title ? <PlainText style={[style.title, titleStyle]}>{title}</PlainText> : null}
        {description ? <PlainText style={style.description}>{description}</PlainText> : null}
      </View>
    </TouchableOpacity>
  );
}

function createStyles({colors, corners, typographyOld, selected}: TallimoTheme & {selected: boolean}) {
  const {white, gray_300} = colors.neutrals;
  const {tertiary_600} = colors.tertiary;

  // A selected card has a border of exactly 2, unscaled, to match the tick's offsets of -2.
  // Absolute offsets count from inside the border, so the tick moves out over it and fills the
  // corner; change one and the other must follow.
  return StyleSheet.create({
    card: {
      width: '100%',
      maxHeight: resPx(115),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: resPx(10),
      marginBottom: resPx(20),
      borderWidth: selected ? 2 : resPx(2),
      borderColor: selected ? tertiary_600 : gray_300,
      borderRadius: corners.m,
      backgroundColor: white,
      boxShadow: `0px 1px 2px ${gray_300}`,
    },
    tick: {
      position: 'absolute',
      top: -2,
      right: -2,
      padding: resPx(7),
      borderTopRightRadius: corners.m,
      borderBottomLeftRadius: corners.l,
      backgroundColor: tertiary_600,
    },
    iconBox: {width: resPx(64), height: resPx(64), alignItems: 'center', justifyContent: 'center'},
    filledIconBox: {borderRadius: corners.m, backgroundColor: colors.primary.primary_200},
    texts: {flex: 0.95},
    // Clear of the tick in the corner.
    title: {...typographyOld.m, marginRight: resPx(20), fontWeight: 'bold', color: colors.secondary.secondary_500},
    description: {...typographyOld.m, marginTop: phoneHeight * 0.01, color: colors.neutrals_old.gray_400},
  });
}
