/*
 * Draws a banner coloured by its type, with an optional leading icon, a count of working hours and
 * a close button. Its styles are built from the theme by AlertStyles, and the announcement hook
 * supplies the props that are spread on the outer View for screen readers. The banner keeps no
 * state of its own: a press on close is reported through `onPressClose`, and it is for the holder
 * to take the banner away.
 */
import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {Icon, type IconName} from '../icons/Icon';
import {guardSecondHalf} from '../overlays/guardLastPress';
import {colors as palette} from '../theme/colors';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {touchTarget} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {PlainText} from '../typography/PlainText';
import {getSpokenLabel} from '../typography/spokenLabels';
import {useAnnouncement} from '../typography/useAnnouncement';

interface AlertProps {
  label?: string;
  /** "info", "danger", "warn", "success" or "walletDanger". */
  type?: string;
  iconName?: IconName;
  /** Drawn only beside a leading icon. */
  closeIcon?: IconName;
  onPressClose?: () => void;
  iconWidth?: number;
  iconHeight?: number;
  iconFill?: string;
  /**
   * Zero leaves the hours out and makes the label itself bold; otherwise the hours follow in bold
   * after a label of normal weight.
   */
  workingHours?: number;
  showBorderWidth?: boolean;
  /**
   * Puts an empty View in place of the banner; it does not grey it out.
   */
  disable?: boolean;
  /** For what is drawn anew again and again, as above the rows of a list: screen readers come upon it by themselves. */
  isQuiet?: boolean;
  dataTestId?: string;
}

export function Alert({
  label,
  type = 'info',
  iconName,
  closeIcon,
  onPressClose,
  iconWidth = 22,
  iconHeight = 22,
  iconFill = palette.semantic.info.info_700,
  workingHours = 0,
  showBorderWidth = true,
  disable = false,
  isQuiet = false,
  dataTestId = 'alertID',
}: AlertProps) {
  const {style} = useThemedStyleAdapter(AlertStyles, {type, showBorderWidth});
  // Both hooks run before the early return, since React needs the same hooks on each render even
  // when `disable` switches. A disabled or quiet banner hands over undefined, so there is no text
  // to announce.
  const spoken = useAnnouncement(disable || isQuiet ? undefined : label);
  if (disable) return <View />;

  // The guard is called first so that it is in place before `onPressClose` can make the holder
  // remove the banner.
  const close = () => {
    // What lies below moves up to this place.
    guardSecondHalf();
    onPressClose?.();
  };

  // Draws the leading and the close icon alike, so the size and fill props act on both.
  const renderIcon = (name: IconName) => (
    <Icon name={name} width={iconWidth} height={iconHeight} fill={iconFill} style={style.icon} />
  );

  // With `workingHours` 24 the label is followed by ' 24 horas hábiles', with 1 by ' 1 hora
  // hábil'; the leading space parts it from the label.
  return (
    <View {...spoken} style={style.banner} testID={dataTestId}>
      {iconName && renderIcon(iconName)}
      <PlainText style={[style.text, !workingHours && style.bold]}>
        {label}
        {workingHours ? (
          <PlainText style={style.bold}>
            {` ${workingHours} ${workingHours > 1 ? 'horas hábiles' : 'hora hábil'}`}
          </PlainText>
        ) : null}
      </PlainText>
      {iconName && closeIcon && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={getSpokenLabel('close')}
          onPress={close}
          style={touchTarget(iconWidth, iconHeight)}
        >
          {renderIcon(closeIcon)}
        </TouchableOpacity>
      )}
    </View>
  );
}

interface StyleValues {
  type: string;
  showBorderWidth: boolean;
}

function AlertStyles({colors, spacing, corners, typographies, type, showBorderWidth}: TallimoTheme & StyleValues) {
  const {info, danger, danger_old, warning, success} = colors.semantic;
  const looks: Record<string, {background: string; text: string} | undefined> = {
    info: {background: info.info_100, text: info.info_700},
    danger: {background: danger.danger_300, text: danger.danger_700},
    warn: {background: warning.warning_300, text: warning.warning_700},
    success: {background: success.success_100, text: success.success_700},
    walletDanger: {background: danger.danger_200, text: danger_old.danger_200},
  };
  // An unknown type finds no entry, and the optional chaining below then leaves text, border and
  // background without a colour instead of throwing.
  const look = looks[type];

  return StyleSheet.create({
    banner: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: spacing.s,
      borderWidth: showBorderWidth ? 1 : 0,
      borderColor: look?.text,
      borderRadius: corners.l,
      backgroundColor: look?.background,
    },
    icon: {marginRight: resPx(10)},
    text: {...typographies.s, flex: 1, marginRight: spacing.xxxs, color: look?.text},
    bold: {fontWeight: 'bold'},
  });
}
