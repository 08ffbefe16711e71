/*
 * Draws the app's children and after them the toasts that toastHost holds, each in a card of its
 * own. A card fades in and takes itself out of the store with hideToast, either when its duration
 * is over or when it is swiped far enough sideways. The close icon only calls the toast's onPress
 * with its id, so whoever showed the toast decides what that press does.
 */
import {resPx, TopAlert, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {IN_WINDOW} from 'native-ui-kit/layout/inWindow';
import {useEffect, useState, type ReactNode} from 'react';
import {Animated, PanResponder, Platform, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {hideToast, useToastHost, type HostedToast} from './toastHost';
import type {ToastType} from './useToast';

/**
 * The host's type is an open string, so a name that isn't listed here, such as normal, falls back
 * to info.
 */
const ALERT_TYPES: Record<string, ToastType | undefined> = {success: 'success', danger: 'danger', warning: 'warn'};

const getAlertType = (type: string): ToastType => ALERT_TYPES[type] ?? 'info';

/** Shows the toasts of `showToast` at the bottom of the screen. */
export function ToastProvider({children}: {children: ReactNode}) {
  const {style} = useThemedStyleAdapter(toastStyles);
  const {bottom} = useSafeAreaInsets();
  const toasts = useToastHost((host) => host.toasts);

  return (
    <>
      {children}
      <View style={[style.host, {marginBottom: bottom}]}>
        {toasts.map((toast) => (
          <HostedToastCard key={toast.id} toast={toast} />
        ))}
      </View>
    </>
  );
}

/** How far a toast is swiped before it goes. */
const SWIPE_DISTANCE = 60;

function HostedToastCard({toast}: {toast: HostedToast}) {
  const {id, text, type, duration, onPress, data} = toast;
  const {style} = useThemedStyleAdapter(toastStyles);
  // Created in a lazy initializer, so that later renders keep the same value and don't restart the
  // fade.
  const [opacity] = useState(() => new Animated.Value(0));
  const [swipe] = useState(() => new Animated.Value(0));
  const [panResponder] = useState(() =>
    PanResponder.create({
      // Up to 10 points of sideways movement don't start a swipe, so a slightly shaky tap still
      // reaches the close icon.
      onMoveShouldSetPanResponder: (_event, {dx}) => Math.abs(dx) > 10,
      onPanResponderMove: (_event, {dx}) => swipe.setValue(dx),
      onPanResponderRelease: (_event, {dx}) => {
        // The distance counts in both directions: a drag of -70 hides the toast, while one of 50
        // puts it back at 0.
        if (Math.abs(dx) > SWIPE_DISTANCE) hideToast(id);
        else swipe.setValue(0);
      },
    }),
  );

  useEffect(() => {
    // The web has no native animation driver, so there the fade runs in JavaScript.
    Animated.timing(opacity, {toValue: 1, duration: 250, useNativeDriver: Platform.OS !== 'web'}).start();
    // The time counts from the mounting of the card. The cleanup drops the timer when the toast
    // goes earlier, for example by a swipe.
    const closing = setTimeout(hideToast, duration, id);
    return () => clearTimeout(closing);
  }, [id, duration, opacity]);

  return (
    <Animated.View
      {...panResponder.panHandlers}
      style={[style.toast, data?.containerStyle, {opacity, transform: [{translateX: swipe}]}]}
    >
      <TopAlert
        withBorder
        isUrgent
        type={getAlertType(type)}
        text={String(text)}
        description={data?.description}
        closeIcon="CloseCircle"
        onClose={() => onPress?.(id)}
      />
    </Animated.View>
  );
}

/**
 * With box-none the host itself takes no touches, so the screen stays usable between the toasts,
 * while the toasts can still be swiped and pressed.
 */
const toastStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    host: {position: IN_WINDOW, left: 0, right: 0, bottom: resPx(24), gap: spacing.xs, pointerEvents: 'box-none'},
    toast: {width: '100%', paddingHorizontal: spacing.m},
  });
