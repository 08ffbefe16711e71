/*
 * Draws a card for buying an earlier set of products again, with a title, a link and a strip of
 * product pictures. Pressing the card or its title calls `onPress`, while the link has a separate
 * action. The outer touchable is hidden from keyboards and screen readers, which reach the same
 * action through the title. The strip is left to `ProductImageList`, which gets the properties
 * this card doesn't use itself.
 */
import {
  StyleSheet,
  TouchableOpacity,
  View,
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {Icon, type IconV2Name} from '../icons/secondSet/Icon';
import {If} from '../layout/If';
import {TouchArea} from '../layout/TouchArea';
import type {TallimoTheme} from '../theme/theme';
import {NEARBY_PRESS} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {Typography} from '../typography/Typography';
import {ProductImageList, type ProductImageListProps} from './ProductImageList';

/**
 * Extends the list's properties so that `items`, `maxItems` and `listContainerStyle` can be given
 * straight to the card.
 */
interface RepurchaseProps extends ProductImageListProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  linkTitle?: string;
  linkTitleStyle?: StyleProp<TextStyle>;
  /**
   * Leaving it out gives the pencil; a falsy name hides the icon together with its padding.
   */
  linkIcon?: IconV2Name | '';
  onPress?: () => void;
  /**
   * Not governed by `disabled`, which stops `onPress` and greys the card but leaves the link
   * working.
   */
  onPressLink?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * `disabled` is taken out of the rest because the card needs it too, and it has to be handed to
 * the list again by name.
 */
export function Repurchase({
  title,
  titleStyle,
  linkTitle,
  linkTitleStyle,
  linkIcon = 'PencilIcon',
  onPress,
  onPressLink,
  disabled = false,
  containerStyle,
  ...listProps
}: RepurchaseProps) {
  const {style} = useThemedStyleAdapter(repurchaseStyles, {disabled});

  // Keeps a press on the link from bubbling up to the card on the web, where `onPress` would
  // otherwise run as well.
  const pressLink = (event: GestureResponderEvent) => {
    event.stopPropagation();
    onPressLink?.();
  };

  // The title becomes a button only when there is an `onPress`; without one it is plain text that
  // can't be pressed. The link keeps its role in either case.
  return (
    <TouchableOpacity
      accessible={false}
      focusable={false}
      disabled={disabled}
      onPress={onPress}
      style={style.touchable}
      testID="repurchase"
    >
      <View style={[style.card, containerStyle]}>
        <View style={style.header} testID="repurchase-header">
          {/* Apart from the card, as a button can't hold another one. */}
          <TouchableOpacity
            accessibilityRole={onPress && 'button'}
            disabled={disabled || !onPress}
            onPress={onPress}
            style={style.title}
          >
            <Typography variant="s" fontWeight="800" numberOfLines={1} textStyle={titleStyle}>
              {title}
            </Typography>
          </TouchableOpacity>
          <TouchableOpacity accessibilityRole="link" hitSlop={NEARBY_PRESS} onPress={pressLink} style={style.link}>
            <TouchArea />
            <If condition={linkIcon}>
              <View style={style.linkIcon}>
                <Icon name={linkIcon || undefined} />
              </View>
            </If>
            <Typography variant="s" fontWeight="800" numberOfLines={1} textStyle={[style.linkTitle, linkTitleStyle]}>
              {linkTitle}
            </Typography>
          </TouchableOpacity>
        </View>
        <View style={style.list} testID="repurchase-list">
          <ProductImageList {...listProps} disabled={disabled} />
        </View>
      </View>
    </TouchableOpacity>
  );
}

function repurchaseStyles({colors, spacing, corners, disabled}: TallimoTheme & {disabled: boolean}) {
  const {white, gray_300} = colors.neutrals;
  // Used for both the header and the list. `as const` keeps 'row' and 'center' as literal types,
  // which the style types require.
  const spreadRow = {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'} as const;

  // The link may take up to 60% of the header and the title shrinks into what is left. As both
  // texts are limited to one line, long ones are cut short instead of making the header taller.
  return StyleSheet.create({
    touchable: {width: '100%'},
    card: {
      padding: spacing.m,
      paddingTop: spacing.s,
      borderRadius: corners.l,
      backgroundColor: disabled ? gray_300 : white,
    },
    header: {...spreadRow, marginBottom: spacing.s},
    title: {flexShrink: 1},
    link: {maxWidth: '60%', flexDirection: 'row', alignItems: 'center', marginLeft: spacing.xs},
    linkIcon: {paddingRight: spacing.xs},
    linkTitle: {flexShrink: 1, textDecorationLine: 'underline'},
    list: spreadRow,
  });
}
