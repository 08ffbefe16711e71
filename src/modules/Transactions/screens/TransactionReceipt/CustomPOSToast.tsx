/*
 * Shows a bar with a title, a subtitle and a button to close it. Whether it shows depends on a
 * flag in the device's storage, which is read once on mount and written on closing.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import {useEffect, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {useIconLabels} from '@/modules/core/design/useIconLabels';
import {jsonStorage} from '@/modules/core/storage/jsonStorage';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';

/** A hint that stays away from this device once it was closed. */
export function CustomPOSToast({title, subtitle}: {title: string; subtitle: string}) {
  const {close} = useIconLabels();
  const {style} = useThemedStyleAdapter(createStyles);
  // Starts hidden, so that a hint closed earlier doesn't flash up before the storage has answered.
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    const stored = jsonStorage.getItem<{hidePOSAlert?: boolean}>(STORAGE_KEYS.posReportsHint);
    // With nothing stored the hint is undefined or null, and the bar shows. If reading fails, it
    // stays hidden.
    stored.then(
      (hint) => setIsVisible(!hint?.hidePOSAlert),
      () => {},
    );
  }, []);

  if (!isVisible) return null;

  // The bar goes at once, without waiting for the storage. If writing fails, the error is
  // swallowed and the hint comes back on a later mount.
  const hide = () => {
    setIsVisible(false);
    jsonStorage.setItem(STORAGE_KEYS.posReportsHint, {hidePOSAlert: true}).catch(() => {});
  };
  const {color} = style.text;

  return (
    <View style={style.bar}>
      <AppIcon name="info" color={color} />
      <View style={style.texts}>
        <Typography fontWeight="800" color={color}>
          {title}
        </Typography>
        <Typography variant="s" color={color}>
          {subtitle}
        </Typography>
      </View>
      <Pressable role="button" accessibilityLabel={close} onPress={hide} style={touchTarget(resPx(20))}>
        <AppIcon name="closeCircle" size={resPx(20)} color={color} />
      </Pressable>
    </View>
  );
}

/**
 * The texts take the width left between the icon and the button, so long ones wrap and don't push
 * the button out.
 */
const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.s,
      padding: spacing.s,
      borderRadius: corners.l,
      backgroundColor: colors.semantic.info.info_500,
    },
    texts: {flex: 1},
    text: {color: colors.neutrals.white},
  });
