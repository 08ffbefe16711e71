import {Pressable, StyleSheet, View, type PressableProps, type StyleProp, type ViewStyle} from 'react-native';
import {Icon, type IconName} from '../icons/Icon';
import {TouchArea} from '../layout/TouchArea';
import {Loader} from '../loader/Loader';
import {resPx, resText} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {NEARBY_PRESS, touchTarget} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {FontTypes} from '../typography/tables';
import {Typography} from '../typography/Typography';
import type {ButtonColorScheme, ButtonSize, ButtonState, ButtonType} from './primaryButtonTables';

export interface PrimaryButtonProps extends Pick<
  PressableProps,
  'onPress' | 'onPressIn' | 'onPressOut' | 'testID' | 'accessibilityLabel'
> {
  text?: string;
  icon?: IconName;
  colorScheme?: ButtonColorScheme;
  type?: ButtonType;
  state?: ButtonState;
  size?: ButtonSize;
  disabled?: boolean;
  /** Draws the chevron at the end of a link. */
  withLinkIcon?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export function PrimaryButton({
  text,
  icon,
  colorScheme = 'PRIMARY',
  type = 'ELONGATED',
  state = 'DEFAULT',
  size = 'MEDIUM',
  disabled = false,
  withLinkIcon = true,
  containerStyle,
  testID,
  accessibilityLabel = text,
  ...pressHandlers
}: PrimaryButtonProps) {
  const shownState = disabled ? 'DISABLED' : state;
  const {style} = useThemedStyleAdapter(primaryButtonStyle, {colorScheme, state: shownState, size, type});

  const {contentColor, linkColor} = style;
  const iconEdge = ICON_EDGE[size];
  const iconTestID = testID && `${testID}-icon`;

  const renderIcon = (fill: string) =>
    icon && <Icon name={icon} width={iconEdge} height={iconEdge} fill={fill} testID={iconTestID} />;
  const renderLoader = () => (
    <Loader size="m" color={contentColor} loaderStyles={{width: iconEdge, height: iconEdge}} />
  );

  const renderElongated = () => {
    if (shownState === 'LOADING') return renderLoader();
    return (
      <View style={style.row}>
        {icon && <View style={style.iconBox}>{renderIcon(contentColor)}</View>}
        <Typography numberOfLines={1} textStyle={style.label}>
          {text}
        </Typography>
      </View>
    );
  };

  const renderRounded = () => (
    <View style={style.column}>
      <View style={style.bubble}>{shownState === 'LOADING' ? renderLoader() : renderIcon(contentColor)}</View>
      <Typography textStyle={style.label}>{text}</Typography>
    </View>
  );

  const renderLink = () => (
    <>
      {icon && <View style={style.linkIcon}>{renderIcon(linkColor)}</View>}
      <Typography textStyle={style.label}>{text}</Typography>
      {withLinkIcon && (
        <Icon
          name="ChevronRightIcon"
          width={resPx(8)}
          height={resPx(8)}
          fill={linkColor}
          style={style.linkIcon}
          testID={iconTestID}
        />
      )}
    </>
  );

  return (
    <Pressable
      {...pressHandlers}
      role="button"
      accessibilityLabel={accessibilityLabel}
      aria-busy={shownState === 'LOADING'}
      disabled={shownState === 'DISABLED'}
      hitSlop={size === 'SMALL' ? NEARBY_PRESS : undefined}
      testID={testID}
      style={({pressed}) => [style.touchArea, pressed && style.pressed]}
    >
      {size === 'SMALL' && <TouchArea />}
      <View style={[style.body, containerStyle]}>
        {type === 'ELONGATED' && renderElongated()}
        {type === 'ROUNDED' && renderRounded()}
        {type === 'LINK' && renderLink()}
      </View>
    </Pressable>
  );
}

const ICON_EDGE = {MEDIUM: resPx(20), SMALL: resPx(14)};

interface StyleValues {
  colorScheme: ButtonColorScheme;
  state: ButtonState;
  size: ButtonSize;
  type: ButtonType;
}

function primaryButtonStyle({colors, colorScheme, state, size, type}: TallimoTheme & StyleValues) {
  const {white, gray_400, gray_600} = colors.neutrals;
  const {secondary_500} = colors.secondary;
  const {danger_100, danger_500} = colors.semantic.danger;

  const looks: Record<ButtonColorScheme, {fill: string; content: string; border?: string}> = {
    PRIMARY: {fill: secondary_500, content: white},
    SECONDARY: {fill: white, content: secondary_500, border: secondary_500},
    DANGER: {fill: danger_100, content: danger_500, border: danger_500},
  };
  const look = state === 'DISABLED' ? {fill: gray_400, content: gray_600} : looks[colorScheme];
  const linkColor = look.border ?? look.fill;

  const surface = {
    backgroundColor: look.fill,
    borderColor: look.border,
    borderWidth: look.border ? resPx(2) : 0,
  };
  const isSmall = size === 'SMALL';
  const bodies: Record<ButtonType, ViewStyle> = {
    ELONGATED: {
      ...surface,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: resPx(12),
      minHeight: resPx(isSmall ? 36 : 48),
      // With the border inside, a button keeps its height when it is disabled or busy.
      padding: resPx(isSmall ? 6 : 12) - surface.borderWidth,
    },
    ROUNDED: {alignItems: 'center', justifyContent: 'center'},
    LINK: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  };

  const touchAreas: Record<ButtonType, ViewStyle> = {
    ELONGATED: {},
    // Several stand in a row, where a long caption takes a second line.
    ROUNDED: {flexShrink: 1},
    LINK: touchTarget(44, resText(24)),
  };

  return {
    contentColor: look.content,
    linkColor,
    ...StyleSheet.create({
      touchArea: touchAreas[type],
      pressed: {opacity: 0.5},
      body: bodies[type],
      row: {maxWidth: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
      column: {alignItems: 'center'},
      iconBox: {marginRight: resPx(12), alignItems: 'center', justifyContent: 'center'},
      bubble: {...surface, padding: resPx(14), borderRadius: resPx(34)},
      label: {
        flexShrink: 1,
        fontFamily: FontTypes.Bold,
        fontSize: resText(type === 'ELONGATED' && !isSmall ? 16 : 14),
        color: type === 'ELONGATED' ? look.content : linkColor,
        textAlign: type === 'ROUNDED' ? 'center' : 'auto',
        textDecorationLine: type === 'LINK' ? 'underline' : 'none',
      },
      linkIcon: {marginTop: resPx(2), marginHorizontal: resPx(8)},
    }),
  };
}
