/*
 * Draws a message row with a picture, a label and, when asked, a close button. The kind of message
 * picks the default picture from a table here and the colours in styleToast, which builds the
 * styles from the theme. The announcement hook is called as urgent, and the props it returns are
 * spread on the row.
 */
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
import type {TallimoTheme} from '../theme/theme';
import {touchTarget} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {PlainText} from '../typography/PlainText';
import {getSpokenLabel} from '../typography/spokenLabels';
import {useAnnouncement} from '../typography/useAnnouncement';

type ToastKind = 'info' | 'done' | 'warn' | 'danger';

interface ToastProps {
  label?: string;
  type?: ToastKind;
  icon?: ImageSourcePropType;
  iconWidth?: number;
  iconHeight?: number;
  closeIcon?: ImageSourcePropType;
  /**
   * The close button needs both this and `closeIcon`; with either missing it is not drawn.
   */
  onPressClose?: () => void;
  /**
   * Leaves an empty View in place of the row.
   */
  disable?: boolean;
  customLabelStyles?: StyleProp<TextStyle>;
  customContentWrap?: StyleProp<ViewStyle>;
  dataTestId?: string;
}

/**
 * The Record type makes the compiler ask for a picture for each kind. Toast reads the table in the
 * default of `icon`, which works because `type` is destructured before it: 'warn' without an icon
 * gets the warning picture.
 */
const PICTURES: Record<ToastKind, ImageSourcePropType> = {
  info: require('../icons/images/info.png'),
  done: require('../icons/images/done.png'),
  warn: require('../icons/images/warning.png'),
  danger: require('../icons/images/negative.png'),
};

/** A message row; when and for how long it shows is up to its holder. */
export function Toast({
  label,
  type = 'info',
  icon = PICTURES[type],
  iconWidth = 16,
  iconHeight = 16,
  closeIcon,
  onPressClose,
  disable = false,
  customLabelStyles,
  customContentWrap,
  dataTestId = 'toastID',
}: ToastProps) {
  const {style} = useThemedStyleAdapter(styleToast, {type});
  // Stands before the early return so that the hooks run in the same order on each render; a
  // disabled toast hands over undefined instead of its label.
  const spoken = useAnnouncement(disable ? undefined : label, {isUrgent: true});
  if (disable) return <View />;

  const pictureSize = {width: iconWidth, height: iconHeight};
  return (
    <View>
      <View {...spoken} style={style.row} testID={dataTestId}>
        <View style={[style.message, customContentWrap]}>
          {icon && <Image source={icon} alt="" style={pictureSize} />}
          <PlainText style={[style.label, customLabelStyles]}>{label}</PlainText>
        </View>
        {closeIcon && onPressClose && (
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={getSpokenLabel('close')}
            onPress={onPressClose}
            style={style.close}
          >
            <Image source={closeIcon} alt="" style={pictureSize} />
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
}

function styleToast({colors, corners, type}: TallimoTheme & {type: ToastKind}) {
  const {info, warning, danger} = colors.semantic;
  // One object for two kinds: 'info' and 'done' share their colours and differ in the default
  // picture.
  const information = {background: info.info_100, text: info.info_700};
  // Partial allows a kind without an entry, which is why the styles read the table with `?.`: such
  // a row would lack colours rather than throw.
  const looks: Partial<Record<ToastKind, typeof information | {background: string; text: string}>> = {
    info: information,
    done: information,
    warn: {background: warning.warning_300, text: warning.warning_700},
    danger: {background: danger.danger_300, text: danger.danger_700},
  };

  // Both `message` and `label` may shrink, which React Native does not do by default. A long label
  // therefore wraps instead of pushing the close button out of the row.
  return StyleSheet.create({
    row: {
      width: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      backgroundColor: looks[type]?.background,
    },
    message: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10, padding: corners.l},
    label: {flexShrink: 1, fontWeight: '400', color: looks[type]?.text},
    close: {...touchTarget(16), right: 10},
  });
}
