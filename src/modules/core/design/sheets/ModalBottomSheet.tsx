/*
 * Draws a panel at the bottom of the screen over a dimmed backdrop, either in a system modal of
 * its own or as the content of a modal route. With allowBackdrop the props pass through a modal
 * and a wrapper that animates the panel's offset; without it they go straight to Sheet, which does
 * the drawing in both cases. Visibility stays with the caller: onClose only asks, and nothing here
 * hides the sheet by itself.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {AboveKeyboard} from 'native-ui-kit/keyboard/AboveKeyboard';
import {PressLayer} from 'native-ui-kit/overlays/PressLayer';
import {isMotionReduced} from 'native-ui-kit/overlays/reducedMotion';
import {SHEET_HEIGHT} from 'native-ui-kit/overlays/sheetHeight';
import {SystemModal} from 'native-ui-kit/overlays/SystemModal';
import {useSheetFocus} from 'native-ui-kit/overlays/useSheetFocus';
import {useSheetInView} from 'native-ui-kit/overlays/useSheetInView';
import {noFocusRing} from 'native-ui-kit/theme/noFocusRing';
import {MAX_COLUMN_WIDTH} from 'native-ui-kit/theme/sizes';
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import {useEffect, useState, type ReactNode} from 'react';
import {
  Animated,
  Easing,
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {CloseIcon} from '../CloseIcon';
import {useFieldInView} from '../keyboard/useFieldInView';
import {useIconLabels} from '../useIconLabels';
import {useFocusInside} from './useFocusInside';

/**
 * The wrappers pass these on by spreading, so a prop added here reaches Sheet without a change to
 * them.
 */
interface SheetProps {
  children?: ReactNode;
  /**
   * Called from the backdrop, the close icon and the modal's own close request. Without it the
   * close icon is still drawn, but pressing it does nothing.
   */
  onClose?: () => void;
  title?: string;
  /** Stands in place of the title. */
  customHeader?: ReactNode;
  subTitle?: string;
  subTitleNumberOfLines?: number;
  /** Stays in view below the scrolling content. */
  footer?: ReactNode;
  showCloseIcon?: boolean;
  /** False keeps what was typed from a press that misses the sheet. */
  closesOnBackdrop?: boolean;
  /** False for content that scrolls by itself. */
  allowScroll?: boolean;
  /**
   * Merged over the panel's own style but under the slide, so a transform given here is lost in
   * the modal form.
   */
  containerStyle?: StyleProp<ViewStyle>;
  modalHeaderStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  /**
   * This style and the next go to the scroll view, so they have no effect when allowScroll is
   * false.
   */
  modalContentStyle?: StyleProp<ViewStyle>;
  modalScrollContentStyle?: StyleProp<ViewStyle>;
}

interface ModalBottomSheetProps extends SheetProps {
  /** Opens the sheet in a modal of its own; without it the sheet is the content of a modal route. */
  allowBackdrop?: boolean;
  /** Shows the modal of its own. */
  isVisible?: boolean;
}

/**
 * Keep allowBackdrop the same while mounted: switching it changes the component, so React mounts
 * the content anew and its state is lost. isVisible is ignored without it.
 */
export function ModalBottomSheet({allowBackdrop = false, isVisible = false, ...sheetProps}: ModalBottomSheetProps) {
  return allowBackdrop ? <SheetModal isVisible={isVisible} {...sheetProps} /> : <Sheet {...sheetProps} />;
}

function SheetModal({isVisible, ...sheetProps}: SheetProps & {isVisible: boolean}) {
  return (
    <SystemModal visible={isVisible} accessibilityLabel={sheetProps.title} onRequestClose={sheetProps.onClose}>
      <SlidingSheet isVisible={isVisible} {...sheetProps} />
    </SystemModal>
  );
}

/** The modal fades as a whole, backdrop included, while the panel moves. */
function SlidingSheet({isVisible, ...sheetProps}: SheetProps & {isVisible: boolean}) {
  const {height} = useWindowDimensions();
  // 1 is fully down and 0 is in place. The value is made once and kept through renders. With
  // reduced motion it begins at 0 and the effect leaves it there, so the panel doesn't slide.
  const [depth] = useState(() => new Animated.Value(isMotionReduced() ? 0 : 1));

  // Runs on mount too, which is what brings in a sheet that is mounted visible. A new animation on
  // the same value stops the one under way, so a sheet reopened halfway turns round from where it
  // is.
  useEffect(() => {
    if (isMotionReduced()) return;
    Animated.timing(depth, {
      toValue: isVisible ? 0 : 1,
      duration: 300,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [depth, isVisible]);

  // With a window 800 high, a depth of 0.25 puts the panel 200 below its place. The height is read
  // on each render, so a turned phone changes the distance without touching depth.
  return <Sheet {...sheetProps} translateY={depth.interpolate({inputRange: [0, 1], outputRange: [0, height]})} />;
}

/**
 * translateY moves the panel and, by being there, also tells that a modal surrounds it, so the
 * panel then leaves out its own dialog role.
 */
function Sheet({
  children,
  onClose,
  title,
  customHeader,
  subTitle,
  subTitleNumberOfLines,
  footer,
  showCloseIcon = true,
  closesOnBackdrop = true,
  allowScroll = true,
  containerStyle,
  modalHeaderStyle,
  titleStyle,
  subTitleStyle,
  modalContentStyle,
  modalScrollContentStyle,
  translateY,
}: SheetProps & {translateY?: Animated.AnimatedInterpolation<number>}) {
  const {close} = useIconLabels();
  // Only the bottom inset is used, and only under scrolling content without a footer. A footer, or
  // content that scrolls by itself, has to keep clear of the screen's edge on its own.
  const insets = useSafeAreaInsets();
  const {style} = useThemedStyleAdapter(modalBottomSheetStyles, {insets});

  // This call makes the ref that the next two hooks and the panel share, so it comes first. The
  // panel's tabIndex of -1 lets code focus it without adding it to the tab order.
  const panel = useSheetFocus(onClose);
  useFocusInside(panel);
  useSheetInView(panel);
  const fieldInView = useFieldInView();

  // A title wins over customHeader, which shows only when this is null. With neither, the header
  // row still takes up its padding.
  const heading = title ? (
    <Typography role="heading" fontWeight="800" numberOfLines={2} textStyle={[style.title, titleStyle]}>
      {title}
    </Typography>
  ) : null;

  // The order of the children decides what lies on top: the panel covers the backdrop, and the
  // close icon, drawn last, covers the header and content.
  return (
    <AboveKeyboard style={style.screen}>
      <PressLayer testID="close-back-drop" onPress={closesOnBackdrop ? onClose : undefined} style={style.backdrop} />
      <Animated.View
        ref={panel}
        tabIndex={-1}
        // A modal of its own is announced as one already.
        {...(!translateY && {role: 'dialog', 'aria-modal': true, 'aria-label': title})}
        style={[style.panel, containerStyle, translateY && {transform: [{translateY}]}]}
      >
        <View style={[style.header, modalHeaderStyle]}>{heading ?? customHeader}</View>
        {subTitle && (
          <Typography numberOfLines={subTitleNumberOfLines} textStyle={[style.subTitle, subTitleStyle]}>
            {subTitle}
          </Typography>
        )}
        {allowScroll ? (
          <ScrollView
            keyboardShouldPersistTaps="handled"
            {...fieldInView}
            style={[style.content, modalContentStyle]}
            contentContainerStyle={[style.scrollContent, !footer && style.lastContent, modalScrollContentStyle]}
          >
            {children}
          </ScrollView>
        ) : (
          children
        )}
        {footer}
        {showCloseIcon && (
          <Pressable
            role="button"
            accessibilityLabel={close}
            testID="close-icon"
            style={style.closeButton}
            onPress={onClose}
          >
            <CloseIcon />
          </Pressable>
        )}
      </Animated.View>
    </AboveKeyboard>
  );
}

/**
 * Spread first in closeButton, so the position set there wins over anything this holds.
 */
const closeTarget = touchTarget(resPx(18));

/**
 * The close icon is placed absolutely and takes no room in the header, so the header's right
 * padding is what keeps a long title from running under it. For lastContent the larger value
 * counts: were spacing.l 24 and spacing.m 16, a bottom inset of 0 would give 24 and one of 34
 * would give 50.
 */
function modalBottomSheetStyles({colors, corners, spacing, typographies, insets}: TallimoTheme & {insets: EdgeInsets}) {
  const {white, gray_800} = colors.neutrals;

  return StyleSheet.create({
    screen: {flex: 1, justifyContent: 'flex-end'},
    // The navigator slides the whole page up, so the backdrop reaches a page further to cover the screen meanwhile.
    backdrop: {top: '-100%', backgroundColor: 'rgba(0, 0, 0, 0.5)'},
    panel: {
      width: '100%',
      maxWidth: MAX_COLUMN_WIDTH,
      maxHeight: SHEET_HEIGHT,
      alignSelf: 'center',
      backgroundColor: white,
      // Fills the gap when the page slides a little too far up before it settles; a view there would make
      // browsers scroll.
      boxShadow: `0 40px 0 ${white}`,
      borderTopLeftRadius: corners.xxl,
      borderTopRightRadius: corners.xxl,
      overflow: 'hidden',
      ...noFocusRing,
    },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.xxxs,
      width: '100%',
      paddingTop: spacing.s,
      paddingBottom: spacing.xxxs,
      paddingLeft: spacing.m,
      paddingRight: spacing.xxxl,
    },
    title: {
      flex: 1,
      marginTop: spacing.xxs,
      fontSize: typographies.l.fontSize,
      lineHeight: typographies.l.lineHeight * 0.9,
    },
    closeButton: {
      ...closeTarget,
      position: 'absolute',
      top: spacing.m,
      right: spacing.m,
    },
    subTitle: {paddingHorizontal: spacing.m, paddingBottom: spacing.s, color: gray_800},
    content: {paddingHorizontal: spacing.m, paddingTop: spacing.xs},
    scrollContent: {paddingBottom: spacing.l},
    lastContent: {paddingBottom: Math.max(spacing.l, spacing.m + insets.bottom)},
  });
}
