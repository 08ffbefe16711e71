import type {ModalProps} from '../../components/foundations/Modal';
import type {QuickPayoutResult} from '../../services/types';

/** What both outcomes of a quick payout are shown with. */
export interface PayoutResultProps extends ModalProps {
  options?: QuickPayoutResult | null;
  onDismiss: () => void;
}
