import {Tag} from '../../components/badges/Tag';
import {WalletTransactionEntryOrigin} from '../../enumerations';

export interface EntryState {
  origin?: string;
  failed?: boolean;
  /** For what the store pays, as the fee of a quick payout. */
  isNegative?: boolean;
  detail?: {status: string};
}

/** How far the money of an entry has come, in a word. */
export function renderTag(entry: EntryState) {
  const {color, text} = chooseTag(entry);
  return (
    <Tag size="sm" hierarchy="secondary" color={color}>
      {text}
    </Tag>
  );
}

function chooseTag({origin, failed, detail}: EntryState) {
  if (failed) return {color: 'red', text: 'ERROR'} as const;
  if (origin === WalletTransactionEntryOrigin.REVIEW) return {color: 'yellow', text: 'EN REVISIÓN'} as const;
  if (origin === WalletTransactionEntryOrigin.DISBURSEMENT_ON_DEMAND) {
    return {color: 'blue', text: 'DEVOLUCIÓN'} as const;
  }
  if (detail?.status === 'entry.selected' || detail?.status === 'entry.sent') {
    return {color: 'blue', text: 'EN PROCESO'} as const;
  }
  return {color: 'gray', text: 'POR ENVIAR'} as const;
}
