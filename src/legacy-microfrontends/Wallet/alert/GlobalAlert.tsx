/*
 * Shows a message for a limited time by moving the wallet's content down by the banner's height.
 * The parent owns the open state; this component asks it to close when the time is up, on a press
 * or on a back press. useSlide turns that state into an animated progress and tells how long the
 * banner must stay mounted.
 */
import {getSpokenLabel} from 'native-ui-kit/typography/spokenLabels';
import {useEffect, useEffectEvent, useState, type ReactNode} from 'react';
import {Animated, Platform, Pressable, StyleSheet, View} from 'react-native';
import {useBackPress} from '@/modules/core/navigation/useBackPress';
import {AlertBanner, type GlobalAlertOptions} from './AlertBanner';

const DEFAULT_GLOBAL_ALERT_DURATION = 3000;
const SLIDE_MS = 300;

interface GlobalAlertProps {
  open: boolean;
  options: GlobalAlertOptions | null;
  onClose: () => void;
  children: ReactNode;
}

/** Slides the whole wallet down for a few seconds and uncovers a message above it. */
export function GlobalAlert({open, options, onClose, children}: GlobalAlertProps) {
  // Stays 0 until the banner reports its layout. With a height of 80, a progress of 0.5 moves the
  // content down by 40.
  const [height, setHeight] = useState(0);
  const {progress, isUncovered} = useSlide(open);
  const duration = options?.duration ?? DEFAULT_GLOBAL_ALERT_DURATION;
  // Calls the latest onClose without being a dependency, so a new function from the parent does
  // not restart the timer.
  const close = useEffectEvent(onClose);

  // Another message that takes the place of the first has its own time.
  useEffect(() => {
    if (!open) return;
    const timer = setTimeout(() => close(), duration);
    return () => clearTimeout(timer);
  }, [open, options, duration]);

  useBackPress(() => {
    onClose();
    return false;
  });

  // The Pressable comes last and covers everything, so a press while the alert is open closes it
  // and does not reach the page below.
  return (
    <View style={styles.page}>
      {isUncovered && <AlertBanner {...options} onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)} />}
      <Animated.View
        style={[styles.content, {transform: [{translateY: Animated.multiply(progress, height)}]}]}
        testID="wallet-content"
      >
        {children}
      </Animated.View>
      {open && (
        <Pressable
          role="button"
          aria-label={getSpokenLabel('close')}
          style={StyleSheet.absoluteFill}
          onPress={onClose}
        />
      )}
    </View>
  );
}

/**
 * The banner is mounted as soon as open is true, but is removed only after the slide back has
 * ended.
 */
function useSlide(open: boolean) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isUncovered, setIsUncovered] = useState(false);
  // Set while drawing, so React draws again at once with the banner; the condition keeps this from
  // looping.
  if (open && !isUncovered) setIsUncovered(true);

  useEffect(() => {
    const slide = Animated.timing(progress, {
      toValue: open ? 1 : 0,
      duration: SLIDE_MS,
      useNativeDriver: Platform.OS !== 'web',
    });
    // A slide stopped by a change of open reports finished as false, so reopening halfway through
    // closing leaves the banner mounted.
    slide.start(({finished}) => {
      if (finished) setIsUncovered(open);
    });
    return () => slide.stop();
  }, [open, progress]);

  return {progress, isUncovered};
}

const styles = StyleSheet.create({page: {flex: 1, overflow: 'hidden'}, content: {flex: 1}});
