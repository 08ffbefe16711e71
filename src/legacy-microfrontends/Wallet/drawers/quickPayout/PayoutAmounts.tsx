import {roundMoney} from '@/modules/core/format/roundMoney';
import {AmountRow} from '../../components/rows/AmountRow';
import {useGlobalContext} from '../../context/GlobalContext';
import {formatValue} from '../../utils/formatCurrency';
import type {PayoutResultProps} from './PayoutResultProps';

/** What a quick payout takes along, and what it costs: what was charged, not what it may cost by now. */
export function PayoutAmounts({options}: Pick<PayoutResultProps, 'options'>) {
  const {disbursementFee} = useGlobalContext().sharedLocals;
  const {subTotalDisbursement = 0, totalDisbursement = 0} = options ?? {};
  const fee = options ? roundMoney(subTotalDisbursement - totalDisbursement) : disbursementFee;

  return (
    <>
      <AmountRow label="Subtotal" amount={formatValue(subTotalDisbursement)} />
      <AmountRow label="Comisión de envío" amount={formatValue(0 - fee)} />
    </>
  );
}
