import {roundMoney} from '@/modules/core/format/roundMoney';

interface StockMovement {
  currentStock?: number;
  /** What is chosen now. */
  selectedQuantity?: number;
  /** What the recorded transaction that is being changed has moved already. */
  backupAmount?: number;
  isSale?: boolean;
}

/** What will be in stock once the sale or the purchase is recorded. */
export function calculateRemainingStock({
  currentStock = 0,
  selectedQuantity = 0,
  backupAmount = 0,
  isSale = false,
}: StockMovement) {
  const added = selectedQuantity - backupAmount;
  return roundMoney(isSale ? currentStock - added : currentStock + added);
}
