/*
 * Shows a sheet that names the excess amount and offers two answers, to go on or to cancel. It
 * keeps no state: the owner shows it by mounting it, hears the answer through a callback and takes
 * it away again.
 */
import {PrimaryButton, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {ModalMessage} from '@/modules/core/design/sheets/ModalMessage';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';

interface PaymentConfirmModalProps {
  /** How much more was entered than is still to be paid. */
  excessAmount?: number;
  /**
   * Isn't called while `isLoading` is true.
   */
  confirm: () => void;
  cancel: () => void;
  /**
   * Closing the sheet without an answer. It is apart from `cancel`, so the owner can react
   * differently: `PaymentPage` marks the amount on `cancel`, but here only hides the sheet.
   */
  onDismiss: () => void;
  isLoading?: boolean;
}

/** Asks whether to register only what is still to be paid. */
export function PaymentConfirmModal({
  excessAmount = 0,
  confirm,
  cancel,
  onDismiss,
  isLoading = false,
}: PaymentConfirmModalProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'debts.paymentConfirmModal'});
  const {formatCurrency} = useFormatCurrency();
  const {spacing} = useTheme().theme;

  // `isVisible` is always on, so the sheet goes only when the owner unmounts it. While loading,
  // the first button has no handler, and a second press can't register the payment twice.
  return (
    <ModalBottomSheet allowBackdrop isVisible onClose={onDismiss} modalScrollContentStyle={{gap: spacing.m}}>
      <ModalMessage
        img="core.error"
        title={t('title', {amount: formatCurrency(excessAmount)})}
        subtitle={t('subtitle')}
      />
      <PrimaryButton
        text={t('continue')}
        state={isLoading ? 'LOADING' : 'DEFAULT'}
        onPress={isLoading ? undefined : confirm}
      />
      <PrimaryButton text={t('cancel')} colorScheme="DANGER" onPress={cancel} />
    </ModalBottomSheet>
  );
}
