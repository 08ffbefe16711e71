import type {ReactNode} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {Icon} from '../icons/Icon';
import type {TallimoTheme} from '../theme/theme';
import {touchTarget} from '../theme/touchTarget';
import {getSpokenLabel} from '../typography/spokenLabels';
import {Typography} from '../typography/Typography';
import {useThemedStyleAdapterV1} from './useThemedStyleAdapterV1';

/** A strong fill with light text, or a light tint with dark text. */
export const TagType = {Primary: 'primary', Secondary: 'secondary'} as const;
export const TagSize = {Small: 'sm', Medium: 'md'} as const;
export const TagColor = {
  Blue: 'blue',
  Gray: 'gray',
  Green: 'green',
  Orange: 'orange',
  Red: 'red',
  Yellow: 'yellow',
} as const;

type Type = (typeof TagType)[keyof typeof TagType];
type Size = (typeof TagSize)[keyof typeof TagSize];
type Color = (typeof TagColor)[keyof typeof TagColor];

interface TagProps {
  label?: string;
  type?: Type;
  size?: Size;
  color?: Color;
  showCloseButton?: boolean;
  /** Drawn before the label, in its own colours. */
  icon?: ReactNode;
  onClose?: () => void;
  testID?: string;
}

export function Tag({
  label,
  type = TagType.Primary,
  size = TagSize.Small,
  color = TagColor.Gray,
  showCloseButton = true,
  icon,
  onClose,
  testID,
}: TagProps) {
  const {style} = useThemedStyleAdapterV1(tagStyles, {type, size, color});

  return (
    <View style={style.tag} testID={testID}>
      {icon && (
        <View style={style.icon} testID="tag-icon-container">
          {icon}
        </View>
      )}
      <Typography variant={size === TagSize.Small ? 'xs' : 's'} fontWeight="700" textStyle={style.label}>
        {label}
      </Typography>
      {showCloseButton && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={`${getSpokenLabel('remove')} ${label ?? ''}`.trim()}
          onPress={onClose}
          style={style.close}
          testID="tag-close-button"
        >
          <Icon name="RoundedCloseIcon" width={16} height={16} fill={style.closeIcon.color} />
        </TouchableOpacity>
      )}
    </View>
  );
}

interface TagStyleInputs {
  type: Type;
  size: Size;
  color: Color;
}

function tagStyles({colors, spacing, corners}: TallimoTheme, {type, size, color}: TagStyleInputs) {
  const {white, gray_400, gray_800, gray_900} = colors.neutrals;
  const {info, success, warning, danger} = colors.semantic;
  const {primary_100, primary_500} = colors.primary;

  type Look = [fill: string, label: string, closeIcon: string];
  const looks: Record<Type, Record<Color, Look>> = {
    primary: {
      blue: [info.info_500, white, white],
      gray: [gray_800, white, white],
      green: [success.success_500, white, white],
      orange: [warning.warning_500, white, white],
      red: [danger.danger_500, white, white],
      yellow: [primary_500, gray_900, gray_900],
    },
    secondary: {
      blue: [info.info_100, info.info_900, info.info_500],
      gray: [gray_400, gray_800, gray_800],
      green: [success.success_100, success.success_900, success.success_500],
      orange: [warning.warning_100, warning.warning_900, warning.warning_500],
      red: [danger.danger_100, danger.danger_900, danger.danger_500],
      yellow: [primary_100, gray_900, gray_900],
    },
  };
  const [fill, labelColor, closeColor] = looks[type][color];
  const iconSize = size === TagSize.Small ? 12 : 16;

  return StyleSheet.create({
    tag: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: spacing.xs,
      paddingHorizontal: spacing.xs,
      paddingVertical: spacing.xxxs,
      borderRadius: corners.xl,
      backgroundColor: fill,
    },
    icon: {width: iconSize, height: iconSize, alignItems: 'center', justifyContent: 'center'},
    label: {textAlign: 'left', color: labelColor},
    close: touchTarget(16),
    closeIcon: {color: closeColor},
  });
}
