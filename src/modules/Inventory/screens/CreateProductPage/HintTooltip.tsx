import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {PressLayer} from 'native-ui-kit/overlays/PressLayer';
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import type {AppIconName} from '@/modules/core/design/icons/Icons';
import {LocalAsyncStorage} from '@/modules/core/storage/LocalAsyncStorage';
import type {StorageKey} from '@/modules/core/storage/storageKeys';

interface HintTooltipProps {
  text: string;
  /** Remembers on the device that the hint was seen. */
  storageKey: StorageKey;
  /** Stands before the text. */
  icon: AppIconName;
}

const DURATION = 5000;

/** Points once at the second of two tabs, until a touch or a few seconds later. */
export function HintTooltip({text, storageKey, icon}: HintTooltipProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  const [isShown, setIsShown] = useState(false);

  useEffect(() => {
    let isCurrent = true;
    LocalAsyncStorage.getItem(storageKey).then(
      (seen) => isCurrent && setIsShown(!seen),
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [storageKey]);

  const dismiss = () => {
    setIsShown(false);
    LocalAsyncStorage.setItem(storageKey, 'true').catch(() => {});
  };
  const timeOut = useEffectEvent(dismiss);
  useEffect(() => {
    if (!isShown) return;
    const closing = setTimeout(() => timeOut(), DURATION);
    return () => clearTimeout(closing);
  }, [isShown]);

  if (!isShown) return null;
  return (
    <View style={style.layer}>
      <PressLayer onPress={dismiss} testID="tooltip-layer" />
      <View style={style.pointer} testID="tooltip-pointer" />
      <View role="status" style={style.bubble}>
        <AppIcon name={icon} color={style.text.color} />
        <Typography variant="s" fontWeight="800" textStyle={style.text}>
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
    layer: {...StyleSheet.absoluteFill, alignItems: 'center', zIndex: 1},
    pointer: {
      position: 'absolute',
      top: resPx(45),
      right: resPx(54),
      borderWidth: POINTER,
      borderTopWidth: 0,
      borderColor: 'transparent',
      borderBottomColor: info_500,
      pointerEvents: 'none',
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
      pointerEvents: 'none',
    },
    text: {flexShrink: 1, color: colors.neutrals.white, textAlign: 'center'},
  });
}
