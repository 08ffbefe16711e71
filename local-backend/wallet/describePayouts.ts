import type {Range} from '../books/calendar';
import {add} from '../books/money';
import type {Formats} from '../documents/formats';
import type {Report} from '../documents/Report';
import type {Payout} from './wallet';

/** What reached the store's account in a period. On a day of charges alone nothing did. */
export const findArrived = (payouts: Payout[], {startDate, endDate}: Range) =>
  payouts.filter(
    ({hasArrived, arrivesAt, total}) => hasArrived && total > 0 && arrivesAt >= startDate && arrivesAt <= endDate,
  );

export function describePayouts(payouts: Payout[], range: Range, formats: Formats): Report {
  const arrived = findArrived(payouts, range);
  const deduct = ({subtotal, total}: Payout) => add([total, -subtotal]);
  const received = add(arrived.map(({total}) => total));

  return {
    title: 'Reporte de consignaciones',
    period: formats.period(range),
    figures: [
      {label: 'Consignado', value: received, kind: 'money'},
      {label: 'Consignaciones', value: arrived.length, kind: 'quantity'},
    ],
    tables: [
      {
        title: 'Consignaciones recibidas',
        columns: [
          {title: 'Recibido', kind: 'date'},
          {title: 'No.', kind: 'text'},
          {title: 'Concepto', kind: 'text', share: 1},
          {title: 'Ventas', kind: 'quantity'},
          {title: 'Subtotal', kind: 'money'},
          {title: 'Deducciones', kind: 'money'},
          {title: 'Valor', kind: 'money'},
        ],
        rows: arrived.map((payout) => [
          payout.arrivesAt,
          payout.id,
          payout.isQuick ? 'Envío rápido' : 'Consignación',
          payout.entries.filter(({isNegative}) => !isNegative).length,
          payout.subtotal,
          deduct(payout),
          payout.total,
        ]),
        sums: [
          'Total',
          null,
          null,
          null,
          add(arrived.map(({subtotal}) => subtotal)),
          add(arrived.map(deduct)),
          received,
        ],
      },
    ],
    formats,
  };
}
