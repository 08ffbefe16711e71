import {BackdropModal, type BackdropModalProps} from 'native-ui-kit/overlays/BackdropModal';
import type {ReactNode} from 'react';
import {StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle} from 'react-native';
import {ModalStyles} from './ModalStyles';

interface ModalProps extends Pick<BackdropModalProps, 'accessibilityLabel'> {
  isVisible?: boolean;
  /** Called with false when the space around the dialog is pressed. */
  setIsVisible?: (isVisible: boolean) => void;
  children?: ReactNode;
  width?: DimensionValue;
  maxHeight?: DimensionValue;
  paddingV?: DimensionValue;
  paddingH?: DimensionValue;
  style?: StyleProp<ViewStyle>;
  disabledBackdrop?: boolean;
  /** The phone's back button. */
  onRequestClose?: () => void;
}

/** The centred dialog of the older screens. */
export function Modal({
  isVisible = false,
  setIsVisible,
  children,
  width = '80%',
  maxHeight = '100%',
  paddingV = '10%',
  paddingH = '5%',
  style,
  disabledBackdrop = false,
  onRequestClose,
  accessibilityLabel,
}: ModalProps) {
  const size: ViewStyle = {width, maxHeight, paddingVertical: paddingV, paddingHorizontal: paddingH};

  return (
    <BackdropModal
      isVisible={isVisible}
      style={styles.page}
      onBackdropPress={disabledBackdrop ? undefined : () => setIsVisible?.(false)}
      onBackButtonPress={onRequestClose}
      accessibilityLabel={accessibilityLabel}
    >
      <View style={[ModalStyles.overlay, size, style]}>{children}</View>
    </BackdropModal>
  );
}

const styles = StyleSheet.create({page: {alignItems: 'center', margin: 0}});
