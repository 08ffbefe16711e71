import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useAnnouncement} from 'native-ui-kit/typography/useAnnouncement';
import type {ComponentProps} from 'react';
import {StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import type {AppIconName} from '@/modules/core/design/icons/Icons';
import type {StorageKey} from '@/modules/core/storage/storageKeys';
import {useHint} from './useHint';

interface HintTooltipProps {
  text: string;
  /** Stands before the text. */
  icon?: AppIconName;
  visible?: boolean;
  showPointer?: boolean;
  /** In milliseconds; 0 leaves the hint until a press. */
  duration?: number;
  /** Together with the key, under which the device remembers that the hint was seen. */
  showOnlyOnce?: boolean;
  storageKey?: StorageKey;
  fontWeight?: ComponentProps<typeof Typography>['fontWeight'];
  /** Laid over the usual places of the bubble and its pointer. */
  position?: ViewStyle;
  pointerPosition?: ViewStyle;
  containerStyle?: StyleProp<ViewStyle>;
  tooltipStyle?: StyleProp<ViewStyle>;
  pointerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  onDismiss?: () => void;
}

/** A hint above the page, until the next press or a few seconds later. It points at the second of two tabs. */
export function HintTooltip({
  text,
  icon,
  visible = true,
  showPointer = false,
  duration = 5000,
  showOnlyOnce = false,
  storageKey,
  fontWeight = '800',
  position,
  pointerPosition,
  containerStyle,
  tooltipStyle,
  pointerStyle,
  textStyle,
  iconStyle,
  onDismiss,
}: HintTooltipProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const seenKey = showOnlyOnce ? storageKey : undefined;
  const isShown = useHint({visible, seenKey, duration, onDismiss});
  const spoken = useAnnouncement(isShown ? text : undefined);

  if (!isShown) return null;
  return (
    <View style={[style.layer, containerStyle]}>
      {showPointer && <View style={[style.pointer, pointerPosition, pointerStyle]} testID="tooltip-pointer" />}
      <View {...spoken} style={[style.bubble, position, tooltipStyle]}>
        {icon && (
          <View style={iconStyle}>
            <AppIcon name={icon} color={style.text.color} />
          </View>
        )}
        <Typography variant="s" fontWeight={fontWeight} textStyle={[style.text, textStyle]}>
          {text}
        </Typography>
      </View>
    </View>
  );
}

const POINTER = 9;

function createStyles({colors, corners, spacing}: TallimoTheme) {
  const {info_500} = colors.semantic.info;

  return StyleSheet.create({
    // At the right like the pointer, which would else stand apart in a wide window.
    layer: {...StyleSheet.absoluteFill, alignItems: 'flex-end', zIndex: 1, pointerEvents: 'none'},
    pointer: {
      position: 'absolute',
      top: resPx(45),
      right: resPx(54),
      borderWidth: POINTER,
      borderTopWidth: 0,
      borderColor: 'transparent',
      borderBottomColor: info_500,
    },
    bubble: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.xs,
      marginTop: resPx(45) + POINTER,
      marginHorizontal: spacing.s,
      paddingHorizontal: spacing.s,
      paddingVertical: spacing.s,
      borderRadius: corners.m,
      backgroundColor: info_500,
    },
    text: {flexShrink: 1, color: colors.neutrals.white, textAlign: 'center'},
  });
}
