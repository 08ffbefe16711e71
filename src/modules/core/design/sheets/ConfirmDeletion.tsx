/*
 * Puts `Confirm` in its deleting form into a bottom sheet. The caller runs the deletion and
 * reports it through `isDeleting`; both ways of backing out, the cancel button and closing the
 * sheet, end in `onCancel`.
 */
import type {ImageKey} from '@/modules/core/design/images/AppImage';
import {Confirm} from './Confirm';
import {ModalBottomSheet} from './ModalBottomSheet';

interface ConfirmDeletionProps {
  title: string;
  subtitle?: string;
  image?: ImageKey;
  confirmLabel: string;
  cancelLabel: string;
  isDeleting?: boolean;
  onConfirm: () => void;
  onCancel: () => void;
}

/** Asks before something is deleted. The sheet stays until that has ended. */
export function ConfirmDeletion({
  title,
  subtitle,
  image = 'core.delete',
  confirmLabel,
  cancelLabel,
  isDeleting = false,
  onConfirm,
  onCancel,
}: ConfirmDeletionProps) {
  // `Confirm` blocks only its own button, so closing the sheet needs this check of `isDeleting` as
  // well.
  return (
    <ModalBottomSheet onClose={() => !isDeleting && onCancel()}>
      <Confirm
        isDelete
        isBusy={isDeleting}
        image={image}
        title={title}
        subtitle={subtitle}
        ctaConfirmLabel={confirmLabel}
        ctaCancelLabel={cancelLabel}
        onConfirm={onConfirm}
        onCancel={onCancel}
      />
    </ModalBottomSheet>
  );
}
