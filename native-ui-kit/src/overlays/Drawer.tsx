/*
 * Wraps `BackdropModal` as a bottom sheet of full width with a close button in its top right
 * corner. The button, a press on the backdrop and the back button all lead to `onClose` by
 * default, and the sheet stays open until the caller changes `isOpen`.
 */
import {StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle} from 'react-native';
import {Icon} from '../icons/Icon';
import {colors} from '../theme/colors';
import {resPx} from '../theme/sizes';
import {touchTarget} from '../theme/touchTarget';
import {getSpokenLabel} from '../typography/spokenLabels';
import {BackdropModal, type BackdropModalProps} from './BackdropModal';

interface DrawerProps extends Omit<BackdropModalProps, 'isVisible' | 'style' | 'testID'> {
  isOpen?: boolean;
  onClose?: () => void;
  dataTestId?: string;
  customStyles?: {container?: StyleProp<ViewStyle>};
  keyboardAvoidingViewEnabled?: boolean;
}

/** A sheet that slides up from the bottom; it can't be dragged. */
export function Drawer({
  isOpen = false,
  onClose,
  dataTestId = 'drawer-id',
  customStyles,
  keyboardAvoidingViewEnabled = true,
  children,
  ...modalProps
}: DrawerProps) {
  // `modalProps` follows the two handlers and the keyboard setting, so a caller can override
  // those, but precedes style and test id, which stay fixed.
  return (
    <BackdropModal
      isVisible={isOpen}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
      avoidsKeyboard={keyboardAvoidingViewEnabled}
      {...modalProps}
      style={styleDrawer.modal}
      testID={dataTestId}
    >
      <View style={[styleDrawer.sheet, customStyles?.container]}>
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={getSpokenLabel('close')}
          onPress={onClose}
          style={styleDrawer.close}
          testID={`${dataTestId}-touchable`}
        >
          <Icon name="RoundedCloseIcon" width={resPx(25)} height={resPx(25)} fill={colors.neutrals.gray_700} />
        </TouchableOpacity>
        {children}
      </View>
    </BackdropModal>
  );
}

const closeTarget = touchTarget(resPx(25));

/**
 * The close button is absolutely placed, so it takes no room in the sheet. It is drawn before the
 * children, and its `zIndex` keeps it above them where they overlap.
 */
const styleDrawer = StyleSheet.create({
  modal: {margin: 0, justifyContent: 'flex-end'},
  sheet: {width: '100%', backgroundColor: colors.neutrals.white},
  close: {...closeTarget, position: 'absolute', top: resPx(18), right: resPx(18), zIndex: 9},
});
