import {roundMoney} from '@/modules/core/format/roundMoney';
import {WalletTransactionEntryStatus} from '../../enumerations';
import type {WalletSummary} from '../../services/types';

/** The money that no payout has taken yet, charges taken off. */
export function addUpPending(summary: WalletSummary | null | undefined) {
  const pending = (summary?.services?.pos?.transactions ?? []).filter(
    ({rawStatus}) => rawStatus.status === WalletTransactionEntryStatus.created,
  );
  return roundMoney(pending.reduce((sum, {value, isNegative}) => sum + (isNegative ? -value : value), 0));
}
