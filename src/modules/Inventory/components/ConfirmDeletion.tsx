/*
 * Shows a bottom sheet with a picture, a title and an explanation above a button that confirms and
 * one that cancels. It deletes nothing itself: the caller does so in `onConfirm`, reports progress
 * through `isDeleting` and decides when the sheet goes away. While `isDeleting` is true, the
 * requests to close it are ignored.
 */
import {PrimaryButton, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {StyleSheet} from 'react-native';
import {BottomActions} from '@/modules/core/design/BottomActions';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {ModalBottomSheet} from '@/modules/core/design/ModalBottomSheet';

/**
 * All texts come from the caller already translated, so the sheet can serve for different kinds of
 * things.
 */
interface ConfirmDeletionProps {
  title: string;
  subtitle: string;
  confirmLabel: string;
  cancelLabel: string;
  /** The sheet stays until the deletion has ended. */
  isDeleting: boolean;
  onConfirm: () => void;
  onCancel: () => void;
}

/** Asks before something is deleted for good, and says what that means. */
export function ConfirmDeletion({
  title,
  subtitle,
  confirmLabel,
  cancelLabel,
  isDeleting,
  onConfirm,
  onCancel,
}: ConfirmDeletionProps) {
  const {style} = useThemedStyleAdapter(createStyles);
  // Shared by the sheet's own closing and the cancel button, so both obey the same rule.
  const close = () => {
    // The button is disabled during a deletion, but the sheet can still ask to close, and this
    // check is what holds it open then.
    if (!isDeleting) onCancel();
  };

  return (
    <ModalBottomSheet
      onClose={close}
      modalScrollContentStyle={style.content}
      footer={
        <BottomActions>
          <PrimaryButton
            colorScheme="DANGER"
            state={isDeleting ? 'LOADING' : 'DEFAULT'}
            text={confirmLabel}
            testID="delete-product-button"
            onPress={onConfirm}
          />
          <PrimaryButton
            colorScheme="SECONDARY"
            text={cancelLabel}
            disabled={isDeleting}
            containerStyle={style.cancel}
            onPress={close}
          />
        </BottomActions>
      }
    >
      <AppImage source="core.delete" resizeMode="contain" width={resPx(100)} height={resPx(100)} />
      <Typography role="heading" variant="l" fontWeight="800" textStyle={style.title}>
        {title}
      </Typography>
      <Typography textStyle={style.subtitle}>{subtitle}</Typography>
    </ModalBottomSheet>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    content: {alignItems: 'center', gap: spacing.xs},
    title: {marginTop: spacing.xs, textAlign: 'center'},
    subtitle: {textAlign: 'center', color: colors.neutrals.gray_800},
    cancel: {marginTop: spacing.xs},
  });
