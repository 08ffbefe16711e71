import type {ReactNode} from 'react';
import {StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle} from 'react-native';
import {Icon, type IconName} from '../icons/Icon';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {touchTarget} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {getSpokenLabel} from '../typography/spokenLabels';
import {FontTypes} from '../typography/tables';
import {Typography, type TypographyProps} from '../typography/Typography';

interface TopAlertProps {
  /** "info", "warn", "danger" or "success"; any other text gives a plain white banner. */
  type?: string;
  text?: ReactNode;
  description?: string;
  icon?: IconName;
  iconColor?: string;
  textColor?: string;
  withBorder?: boolean;
  closeIcon?: IconName;
  onClose?: () => void;
  textSize?: TypographyProps['variant'];
  fontFamily?: TypographyProps['fontFamily'];
  containerStyle?: StyleProp<ViewStyle>;
}

export function TopAlert({
  type,
  text,
  description,
  icon = type ? (ICONS[type] ?? 'InfoIcon') : undefined,
  iconColor,
  textColor,
  withBorder = false,
  closeIcon,
  onClose,
  textSize = 's',
  fontFamily = FontTypes.Roboto700,
  containerStyle,
}: TopAlertProps) {
  const {style} = useThemedStyleAdapter(TopAlertStyles, {type, withBorder, hasIcon: Boolean(icon)});
  const shownIconColor = iconColor || style.accent.color;
  const shownTextColor = textColor || style.text.color;

  return (
    <View role="alert" style={[style.row, containerStyle]}>
      {icon && <Icon name={icon} fill={shownIconColor} width={resPx(25)} height={resPx(25)} />}
      <View style={style.texts}>
        <Typography variant={textSize} color={shownTextColor} fontFamily={fontFamily}>
          {text}
        </Typography>
        {description ? (
          <Typography variant={textSize} color={shownTextColor} fontFamily={FontTypes.Roboto}>
            {description}
          </Typography>
        ) : null}
      </View>
      {closeIcon && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={getSpokenLabel('close')}
          onPress={onClose}
          style={style.close}
        >
          <Icon name={closeIcon} fill={shownIconColor} width={resPx(25)} height={resPx(25)} />
        </TouchableOpacity>
      )}
    </View>
  );
}

const ICONS: Record<string, IconName | undefined> = {
  info: 'InfoIcon',
  warn: 'WarningIcon',
  danger: 'DangerIcon',
  success: 'TickCircleIcon',
};

interface StyleValues {
  type?: string;
  withBorder: boolean;
  hasIcon: boolean;
}

function TopAlertStyles({colors, type = '', withBorder, hasIcon}: TallimoTheme & StyleValues) {
  const {info, warning, danger, success} = colors.semantic;
  const {white, black} = colors.neutrals;
  const looks: Record<string, [background: string, accent: string, text: string] | undefined> = {
    info: [info.info_300, info.info_500, info.info_700],
    warn: [warning.warning_300, warning.warning_500, warning.warning_700],
    danger: [danger.danger_300, danger.danger_500, danger.danger_700],
    success: [success.success_300, success.success_500, success.success_700],
  };
  const [background, accent, text] = looks[type] ?? [white, black, black];

  return StyleSheet.create({
    row: {
      width: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      paddingLeft: resPx(16),
      paddingRight: resPx(8),
      paddingVertical: resPx(10),
      backgroundColor: background,
      borderWidth: withBorder ? 2 : 0,
      borderColor: accent,
      borderRadius: withBorder ? 12 : 0,
    },
    accent: {color: accent},
    text: {color: text},
    texts: {flex: 1, marginHorizontal: hasIcon ? resPx(17) : 0},
    close: {alignSelf: 'flex-start', ...touchTarget(resPx(25))},
  });
}
