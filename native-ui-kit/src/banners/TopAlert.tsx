/*
 * Draws a full-width banner with an icon, a text, an optional description and an optional close
 * button, coloured by `type`. The colours come from findLook: the component reads it for icons and
 * texts, TopAlertStyles for background and border, so the parts match. Text and description are
 * joined into one announcement for screen readers. The banner does not hide itself; a press on
 * close is reported through `onClose`.
 */
import type {ReactNode} from 'react';
import {StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle} from 'react-native';
import {Icon, type IconName} from '../icons/Icon';
import {guardSecondHalf} from '../overlays/guardLastPress';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useTheme} from '../theme/ThemeProvider';
import {touchTarget} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {getSpokenLabel} from '../typography/spokenLabels';
import {joinSpoken} from '../typography/spokenState';
import {FontTypes} from '../typography/tables';
import {Typography, type TypographyProps} from '../typography/Typography';
import {useAnnouncement} from '../typography/useAnnouncement';

interface TopAlertProps {
  /** "info", "warn", "danger" or "success"; any other text gives a plain white banner. */
  type?: string;
  text?: ReactNode;
  description?: string;
  /**
   * Left out, it is found from `type`. A banner with neither has no icon, and its texts lose their
   * side margins.
   */
  icon?: IconName;
  /**
   * Colours the leading and the close icon; the border keeps the colour of the type.
   */
  iconColor?: string;
  textColor?: string;
  /**
   * Also rounds the corners: the line is 2 wide with a radius of 12, while a banner without it is
   * square.
   */
  withBorder?: boolean;
  /** For toasts: screen readers say it before anything else. */
  isUrgent?: boolean;
  closeIcon?: IconName;
  onClose?: () => void;
  textSize?: TypographyProps['variant'];
  fontFamily?: TypographyProps['fontFamily'];
  descriptionFontFamily?: TypographyProps['fontFamily'];
  containerStyle?: StyleProp<ViewStyle>;
}

export function TopAlert({
  type,
  text,
  description,
  icon = getIconByType(type),
  iconColor,
  textColor,
  withBorder = false,
  isUrgent,
  closeIcon,
  onClose,
  textSize = 's',
  fontFamily = FontTypes.Roboto700,
  descriptionFontFamily = FontTypes.Roboto,
  containerStyle,
}: TopAlertProps) {
  const {theme} = useTheme();
  const spoken = useAnnouncement(joinSpoken(text, description), {isUrgent});
  // `icon` already holds its default here, so `hasIcon` is true for a banner with a type even when
  // the caller named no icon.
  const {style} = useThemedStyleAdapter(TopAlertStyles, {type, withBorder, hasIcon: Boolean(icon)});
  // With `||` an empty text counts as no colour, so it too falls back to the colour of the type.
  const shownIconColor = iconColor || getIconColorByType(theme.colors, type);
  const shownTextColor = textColor || getTextColorByType(theme.colors, type);

  return (
    <View {...spoken} style={[style.row, containerStyle]}>
      {icon && <Icon name={icon} fill={shownIconColor} width={resPx(25)} height={resPx(25)} />}
      <View style={style.texts}>
        <Typography variant={textSize} color={shownTextColor} fontFamily={fontFamily}>
          {text}
        </Typography>
        {description ? (
          <Typography variant={textSize} color={shownTextColor} fontFamily={descriptionFontFamily}>
            {description}
          </Typography>
        ) : null}
      </View>
      {closeIcon && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={getSpokenLabel('close')}
          onPress={() => {
            // What lies below moves up to this place.
            guardSecondHalf();
            // Called after the guard, as the holder may remove the banner in answer to it.
            onClose?.();
          }}
          style={style.close}
        >
          <Icon name={closeIcon} fill={shownIconColor} width={resPx(25)} height={resPx(25)} />
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * The undefined in the value type makes the compiler ask for a fallback when a type is not in the
 * table.
 */
const ICONS: Record<string, IconName | undefined> = {
  info: 'InfoIcon',
  warn: 'WarningIcon',
  danger: 'DangerIcon',
  success: 'TickCircleIcon',
};

/**
 * There are two ways out of the table: no type gives no icon, an unknown one gives 'InfoIcon'. So
 * 'warn' gives 'WarningIcon', and 'other' gives 'InfoIcon', drawn black on white by findLook.
 */
const getIconByType = (type?: string) => (type ? (ICONS[type] ?? 'InfoIcon') : undefined);

type Palette = TallimoTheme['colors'];

interface Look {
  background: string;
  icon: string;
  text: string;
}

/**
 * Single source for the three colours of a type: 'danger' gives danger_300 behind, danger_500 for
 * the icon and danger_700 for the text. The table is built on each call because its values come
 * from the palette passed in, so it follows the current theme. A new type needs an entry here and
 * one in ICONS.
 */
function findLook({semantic, neutrals}: Palette, type = ''): Look {
  const {info, warning, danger, success} = semantic;
  const looks: Record<string, Look | undefined> = {
    info: {background: info.info_300, icon: info.info_500, text: info.info_700},
    warn: {background: warning.warning_300, icon: warning.warning_500, text: warning.warning_700},
    danger: {background: danger.danger_300, icon: danger.danger_500, text: danger.danger_700},
    success: {background: success.success_300, icon: success.success_500, text: success.success_700},
  };
  return looks[type] ?? {background: neutrals.white, icon: neutrals.black, text: neutrals.black};
}

const getIconColorByType = (colors: Palette, type?: string) => findLook(colors, type).icon;
const getTextColorByType = (colors: Palette, type?: string) => findLook(colors, type).text;

interface StyleValues {
  type?: string;
  withBorder: boolean;
  hasIcon: boolean;
}

/**
 * `flex: 1` gives the texts the width left between the icon and the close button, so long ones
 * wrap there. `alignSelf: 'flex-start'` keeps the close button at the top when they make the row
 * tall.
 */
function TopAlertStyles({colors, type, withBorder, hasIcon}: TallimoTheme & StyleValues) {
  return StyleSheet.create({
    row: {
      width: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      paddingLeft: resPx(16),
      paddingRight: resPx(8),
      paddingVertical: resPx(10),
      backgroundColor: findLook(colors, type).background,
      borderWidth: withBorder ? 2 : 0,
      borderColor: getIconColorByType(colors, type),
      borderRadius: withBorder ? 12 : 0,
    },
    texts: {flex: 1, marginHorizontal: hasIcon ? resPx(17) : 0},
    close: {alignSelf: 'flex-start', ...touchTarget(resPx(25))},
  });
}
