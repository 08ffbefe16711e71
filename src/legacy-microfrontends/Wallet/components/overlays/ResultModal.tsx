/*
 * Fills the screen with the outcome of an operation: a large icon, then the caller's children. The
 * status goes to the modal, the icon and the back button, so background, picture and controls
 * change together.
 */
import {Icon, resPx, useTheme} from 'native-ui-kit';
import {getSpokenLabel} from 'native-ui-kit/typography/spokenLabels';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {ModalProps} from '../foundations/Modal';
import {pick} from '../foundations/serverValues';
import {ResultModalButton} from './ResultModalButton';
import {StyledContainer, StyledIcon, StyledModal} from './resultModalParts';

/**
 * The paths are written out because the bundler resolves require for images from literal strings.
 */
const STATUS_ICON_BY_STATUS = {
  error: require('../../assets/icons/error-circle.png'),
  success: require('../../assets/icons/check.png'),
};

interface ResultModalProps extends Omit<ModalProps, 'onDismiss'> {
  status: keyof typeof STATUS_ICON_BY_STATUS;
  /** The button for it shows after an error only. */
  onBack?: () => void;
  /**
   * Passed on as the modal's onDismiss, which is why the props type leaves that name out.
   */
  onClose?: () => void;
}

/** A whole page that tells how an operation went. */
export function ResultModal({status, onBack, onClose, children, style, ...modalProps}: ResultModalProps) {
  const {theme} = useTheme();
  // The insets are added to the theme's spacing: a top inset of 47 gives a padding of 47 plus
  // spacing.m.
  const {top, bottom} = useSafeAreaInsets();

  return (
    <StyledModal
      status={status}
      onDismiss={onClose}
      {...modalProps}
      style={[{paddingTop: top + theme.spacing.m, paddingBottom: bottom + theme.spacing.m}, style]}
    >
      {status === 'error' && (
        <ResultModalButton
          aria-label={getSpokenLabel('back')}
          icon={
            <Icon name="BackIcon" width={resPx(14)} viewBox="0 0 16 12" fill={theme.colors.secondary.secondary_500} />
          }
          style={{marginRight: 'auto'}}
          onPress={onBack}
        />
      )}
      <StyledContainer>
        <StyledIcon status={status} source={pick(STATUS_ICON_BY_STATUS, status, 'success')} />
        {children}
      </StyledContainer>
    </StyledModal>
  );
}
