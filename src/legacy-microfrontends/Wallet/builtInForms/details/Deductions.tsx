import {Text} from '../../components/foundations/Text';
import {AmountRow} from '../../components/rows/AmountRow';
import {formatValue} from '../../utils/formatCurrency';

/** The amounts and the percentages that they come from. */
export interface Fees {
  creditCardTaxPercentage?: number;
  taxCreditCard: number;
  reteFuenteTaxPercentage?: number;
  reteFuente: number;
  reteIcaTaxPercentage?: number;
  reteIca: number;
  /** Taken of the sale's own tax. */
  reteIvaTaxPercentage?: number;
  reteIva: number;
}

const withShare = (label: string, share?: number | string, of = '') =>
  share === undefined ? label : `${label} (${share}%${of})`;

/** What is taken off a sale before the store receives it. */
export function Deductions({fees}: {fees: Fees}) {
  const rows = [
    {label: withShare('Costo de transacción', fees.creditCardTaxPercentage?.toFixed(2)), amount: fees.taxCreditCard},
    {label: withShare('Retefuente', fees.reteFuenteTaxPercentage), amount: fees.reteFuente},
    {label: withShare('ReteICA', fees.reteIcaTaxPercentage), amount: fees.reteIca},
    {label: withShare('ReteIVA', fees.reteIvaTaxPercentage, ' del valor del IVA'), amount: fees.reteIva},
  ];

  return (
    <>
      <Text.Sm bold margin={{bottom: 'xs'}}>
        Deducciones
      </Text.Sm>
      {rows.map(({label, amount}) => (
        <AmountRow key={label} label={label} amount={formatValue(0 - amount)} />
      ))}
    </>
  );
}
