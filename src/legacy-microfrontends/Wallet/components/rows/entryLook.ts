/*
 * Picks the colour and icon of a wallet row from what is known of its entry. Flags and origin are
 * tested first, and the status table decides what is left. An entry that is null or tells nothing
 * ends as a blue transaction.
 */
import {WalletTransactionEntryOrigin, WalletTransactionEntryStatus} from '../../enumerations';
import type {AvatarColor} from '../badges/avatarStyles';
import {isNameIn} from '../foundations/serverValues';
import type {IconComponent} from '../icons/drawIcon';
import {Transaction, Warning} from '../icons/Interface';
import {RotatedErrorIcon, RotatedTransactionIcon} from '../icons/rotatedIcons';

/** The colour and icon by which a row tells what kind of entry it is. */
export const render = (color: AvatarColor, icon: IconComponent) => ({color, icon});

export const setItemTypeByEntryStatus = {
  [WalletTransactionEntryStatus.sent]: render('blue', Transaction),
  [WalletTransactionEntryStatus.created]: render('gray', Transaction),
  [WalletTransactionEntryStatus.selected]: render('gray', Transaction),
};

interface Entry {
  isNegative?: boolean;
  origin?: string;
  failed?: boolean;
  rawStatus?: {status?: number};
}

export function inferredItemType(entry: Entry | null | undefined) {
  const {isNegative, origin, failed, rawStatus} = entry ?? {};
  // The first match wins, so the order matters for entries with several marks: a failed REVIEW
  // entry gets the orange warning, not the red error, and a negative one is red whatever its
  // origin.
  if (isNegative) return render('red', RotatedTransactionIcon);
  if (origin === WalletTransactionEntryOrigin.REVIEW) return render('orange', Warning);
  if (origin === WalletTransactionEntryOrigin.DISBURSEMENT_ON_DEMAND) return render('blue', Transaction);
  if (failed) return render('red', RotatedErrorIcon);

  // A missing status counts as sent; a status that the table lacks gets the same blue look from
  // the fallback below.
  const status = rawStatus?.status ?? WalletTransactionEntryStatus.sent;
  return isNameIn(setItemTypeByEntryStatus, status) ? setItemTypeByEntryStatus[status] : render('blue', Transaction);
}
