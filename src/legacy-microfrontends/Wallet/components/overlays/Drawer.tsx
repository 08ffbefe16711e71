/*
 * Shows a sheet at the bottom of the screen, over a dimmed backdrop, with a cross in its corner.
 * The cross, a press on the backdrop and the back button all lead to the same onDismiss, and no
 * visibility is kept here.
 */
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import {getSpokenLabel} from 'native-ui-kit/typography/spokenLabels';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Box, type BoxProps} from '../foundations/Box';
import {Modal, type ModalProps} from '../foundations/Modal';
import {colors, corners, spacing} from '../foundations/tokens';
import {Touchable} from '../foundations/Touchable';
import {Close} from '../icons/Interface';

interface DrawerProps extends Omit<ModalProps, 'onBackdropPress' | 'onBackButtonPress'> {
  /** Called when the user wants the drawer gone; the caller hides it. */
  onDismiss?: () => void;
  /**
   * Its style is merged last, so it can replace the corners and even the bottom inset.
   */
  contentProps?: BoxProps;
}

/** A sheet that rises from the bottom. */
export function Drawer({onDismiss, contentProps, style, children, ...modalProps}: DrawerProps) {
  // Used as padding inside the sheet, so the background reaches the screen's edge while the
  // content stays above the system's bar.
  const {bottom: paddingBottom} = useSafeAreaInsets();

  return (
    <Modal
      backdropOpacity={0.7}
      backdropColor={colors.neutrals[900]}
      backdropTransitionOutTiming={0}
      onBackdropPress={onDismiss}
      onBackButtonPress={onDismiss}
      {...modalProps}
      style={[drawerStyles, style]}
    >
      <Box
        margin={{top: 'auto'}}
        background="neutrals.white"
        {...contentProps}
        style={[drawerContentStyles, {paddingBottom}, contentProps?.style]}
      >
        <Touchable aria-label={getSpokenLabel('close')} onPress={onDismiss} style={drawerCloseTouchableStyles}>
          <Close fill={colors.neutrals[700]} />
        </Touchable>
        {children}
      </Box>
    </Modal>
  );
}

const drawerStyles = {margin: 0};

/**
 * Without the clipping, children with a background would cover the rounded corners.
 */
const drawerContentStyles = {
  position: 'relative',
  overflow: 'hidden',
  borderTopLeftRadius: corners.l,
  borderTopRightRadius: corners.l,
} as const;

/**
 * The zIndex keeps the cross above the children, which are drawn after it.
 */
const drawerCloseTouchableStyles = {
  ...touchTarget(24),
  position: 'absolute',
  top: spacing.m,
  right: spacing.m,
  zIndex: 1000,
} as const;
