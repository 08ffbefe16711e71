/*
 * Draws a toast as a card: an icon for its type, a title, and a description and a close button
 * when they are given. The card holds no state and doesn't hide itself; a press on the button only
 * calls onClose. The type goes through useThemedStyleAdapter to createStyles, which gets the
 * colors from getToastColors and returns them beside the style sheet, so that icon, texts and
 * background share one set.
 */
import {Icon, resPx, Typography, useThemedStyleAdapter, type IconName, type TallimoTheme} from 'native-ui-kit';
import {Pressable, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native';
import type {ToastType} from './useToast';

/**
 * Typed as a full Record, so a new toast type doesn't compile until it has an icon here.
 */
const ICONS: Record<ToastType, IconName> = {
  info: 'Info',
  success: 'TickCircleIcon',
  danger: 'DangerIcon',
  warn: 'WarningIcon',
};

interface ToastCardProps {
  type: ToastType;
  title: string;
  description?: string;
  onClose?: () => void;
  /**
   * Applied after the card's own style, so it wins where both set the same property.
   */
  cardStyle?: StyleProp<ViewStyle>;
}

export function ToastCard({type, title, description, onClose, cardStyle}: ToastCardProps) {
  // The outer style is the whole object that createStyles returns, with the colors and the style
  // sheet inside it.
  const {colors, style} = useThemedStyleAdapter(createStyles, {type}).style;

  return (
    <View role="alert" style={[style.card, cardStyle]}>
      <Icon name={ICONS[type]} width={resPx(20)} height={resPx(20)} fill={colors.sign} color={colors.sign} />
      <View style={style.texts}>
        <Typography variant="s" fontFamily="NunitoSans-SemiBold" color={colors.text}>
          {title}
        </Typography>
        {Boolean(description) && (
          <Typography variant="xs" color={colors.text}>
            {description}
          </Typography>
        )}
      </View>
      {onClose && (
        <Pressable role="button" accessibilityLabel="Cerrar" hitSlop={12} onPress={onClose}>
          <Icon name="CloseIcon" width={resPx(14)} height={resPx(14)} fill={colors.text} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * Builds the sets of all the types and picks one by key. The type warn takes its shades from the
 * theme's warning palette: background warning_300, sign warning_500, text warning_900.
 */
export function getToastColors({semantic}: TallimoTheme['colors'], type: ToastType) {
  const {info, success, danger, warning} = semantic;
  return {
    info: {background: info.info_300, sign: info.info_500, text: info.info_900},
    success: {background: success.success_300, sign: success.success_500, text: success.success_900},
    danger: {background: danger.danger_300, sign: danger.danger_500, text: danger.danger_900},
    warn: {background: warning.warning_300, sign: warning.warning_500, text: warning.warning_900},
  }[type];
}

function createStyles({colors, spacing, type}: TallimoTheme & {type: ToastType}) {
  const toastColors = getToastColors(colors, type);

  return {
    colors: toastColors,
    style: StyleSheet.create({
      card: {
        flexDirection: 'row',
        alignItems: 'center',
        gap: spacing.s,
        paddingHorizontal: spacing.s,
        backgroundColor: toastColors.background,
      },
      texts: {flex: 1},
    }),
  };
}
