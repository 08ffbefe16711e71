/*
 * Builds a bottom sheet on top of `BackdropModal`: an optional header, the children, an optional
 * footer and a spacer as high as the bottom safe area. The header puts a back control and the
 * titles on the left and the close button on the right. Props this component doesn't use itself
 * pass through to `BackdropModal`, which handles the backdrop, the back button and the keyboard.
 */
import {useContext, type ComponentType, type ReactNode} from 'react';
import {StyleSheet, TouchableOpacity, View, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {touchTarget} from '../theme/touchTarget';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {getSpokenLabel} from '../typography/spokenLabels';
import {Typography, type TypographyProps} from '../typography/Typography';
import {BackdropModal, type BackdropModalProps} from './BackdropModal';
import {PressLayer} from './PressLayer';

export interface BottomOffCanvasModalProps extends Omit<BackdropModalProps, 'style'> {
  hasHeader?: boolean;
  /**
   * Also names the dialog for screen readers, unless `accessibilityLabel` is given. When empty,
   * the name is left undefined and the title loses its heading role.
   */
  label?: string;
  labelFontSize?: TypographyProps['variant'];
  labelFontWeight?: TypographyProps['fontWeight'];
  labelFontType?: TypographyProps['fontFamily'];
  labelColor?: string;
  subtitle?: string;
  subtitleStyles?: StyleProp<TextStyle>;
  /** Drawn above the title. */
  TopLabelIcon?: ComponentType;
  /** The control that goes back, drawn at the left of the title. */
  RightIcon?: ComponentType;
  CloseIcon?: ComponentType;
  /**
   * Replaces `customHeaderStyles` with the sale header's styles; the two are not combined.
   */
  isSale?: boolean;
  customHeaderStyles?: StyleProp<ViewStyle>;
  customContainerStyles?: StyleProp<ViewStyle>;
  customModalStyles?: StyleProp<ViewStyle>;
  FooterComponent?: ComponentType;
  /** Dims the screen behind the sheet and is called when that area is pressed. */
  folded?: () => void;
  /**
   * Called by the close button only. A press on the backdrop or the back button goes to
   * `onBackdropPress` and `onBackButtonPress`, which the caller passes separately.
   */
  onClose?: () => void;
  onPressBack?: () => void;
}

/**
 * `isVisible` defaults to true, unlike in `BackdropModal`, so a caller that mounts the sheet only
 * when needed can omit it.
 */
export function BottomOffCanvasModal({
  isVisible = true,
  hasHeader = true,
  isSale = false,
  label = '',
  labelFontSize = 'm',
  labelFontWeight = '800',
  labelFontType,
  labelColor,
  subtitle,
  subtitleStyles,
  TopLabelIcon,
  RightIcon,
  CloseIcon,
  customHeaderStyles,
  customContainerStyles,
  customModalStyles,
  children,
  FooterComponent,
  folded,
  onClose,
  onPressBack,
  testID = 'bottom-off-canvas-modal-test-id',
  ...modalProps
}: BottomOffCanvasModalProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  // Reading the context directly tolerates a missing provider, where `useSafeAreaInsets` would
  // throw. The height is then undefined and the empty spacer takes no room.
  const height = useContext(SafeAreaInsetsContext)?.bottom;

  // Called as a plain function, not used as a component. A component defined here would be a new
  // type on each render, and React would remount the titles every time.
  const renderTitle = (): ReactNode => (
    <View style={style.titles}>
      {TopLabelIcon && <TopLabelIcon />}
      <Typography
        role={label ? 'heading' : undefined}
        variant={labelFontSize}
        fontWeight={labelFontWeight}
        fontFamily={labelFontType}
        color={labelColor}
      >
        {label}
      </Typography>
      {subtitle && (
        <Typography variant="m" fontWeight="400" textStyle={[style.subtitle, subtitleStyles]}>
          {subtitle}
        </Typography>
      )}
    </View>
  );

  // Order matters: `modalProps` comes after the label, so a caller can replace it, and before
  // visibility, test id and style, which stay under this component's control. The fold layer is
  // drawn before the sheet and so lies beneath it, leaving the sheet's own controls pressable.
  return (
    <BackdropModal
      accessibilityLabel={label || undefined}
      {...modalProps}
      isVisible={isVisible}
      testID={testID}
      style={[style.modal, customModalStyles]}
    >
      {isVisible && folded && <PressLayer onPress={folded} style={style.foldLayer} />}
      <View style={[style.sheet, customContainerStyles]}>
        {hasHeader && (
          <View style={[style.header, !subtitle && style.loneTitle, isSale ? style.saleHeader : customHeaderStyles]}>
            <View style={style.headerStart}>
              {RightIcon && (
                <TouchableOpacity
                  accessibilityRole="button"
                  aria-label={getSpokenLabel('back')}
                  onPress={onPressBack}
                  style={style.back}
                >
                  <RightIcon />
                </TouchableOpacity>
              )}
              {renderTitle()}
            </View>
            <TouchableOpacity
              accessibilityRole="button"
              aria-label={getSpokenLabel('close')}
              onPress={onClose}
              style={touchTarget(22)}
              testID="close-icon-button-test-id"
            >
              {CloseIcon && <CloseIcon />}
            </TouchableOpacity>
          </View>
        )}
        {children}
        {FooterComponent && <FooterComponent />}
        {/* The phone's navigation bar lies over it. */}
        <View style={{height}} />
      </View>
    </BackdropModal>
  );
}

/**
 * `modal` undoes the margin and centring of `BackdropModal`, which puts the sheet against the
 * bottom edge. `loneTitle` adds space below the header when no subtitle is there to separate it
 * from the content.
 */
function createStyles({colors, spacing, corners}: TallimoTheme) {
  return StyleSheet.create({
    modal: {margin: 0, justifyContent: 'flex-end'},
    foldLayer: {backgroundColor: colors.neutrals.black_opacity},
    sheet: {
      width: '100%',
      padding: spacing.m,
      backgroundColor: colors.neutrals.white,
      borderTopLeftRadius: corners.xl,
      borderTopRightRadius: corners.xl,
    },
    header: {flexDirection: 'row', justifyContent: 'space-between'},
    saleHeader: {alignItems: 'center', paddingHorizontal: resPx(5)},
    headerStart: {flexDirection: 'row', alignItems: 'center', flexShrink: 1},
    back: {marginRight: resPx(17)},
    titles: {flexShrink: 1},
    loneTitle: {marginBottom: resPx(8)},
    subtitle: {color: colors.neutrals.gray_800},
  });
}
