import {refuse} from '../../http/refuse';
import type {Entry} from '../entries';
import {sign, type Payout} from '../wallet';
import {drawRow} from './entryRow';
import {card, figure, icon, line, money, moment, node, type Props} from './nodes';
import {drawTag, getPayoutLook} from './statusMarks';
import type {ViewContext} from './ViewContext';

const findPayout = (payouts: Payout[], id: unknown) => {
  const payout = payouts.find((candidate) => candidate.id === String(id));
  if (!payout) throw refuse(404, 'There is no such payout');
  return payout;
};

export const drawArrivalNote = () =>
  node(
    'AlertMessage',
    {hierarchy: 'info', onClose: false},
    'Recibirás el dinero entre',
    node('UnsafeBold', {}, ' 30min '),
    'y ',
    node('UnsafeBold', {}, '1hr'),
  );

function drawTitle(text: string, hasArrived: boolean) {
  const {color, state} = getPayoutLook(hasArrived);
  return node(
    'Row',
    {justify: 'space-between', align: 'center'},
    node('Text.M', {expand: true, color: 'neutrals.800'}, text),
    drawTag(color, state, 'md'),
  );
}

const drawNote = (text: string) => node('Text.Sm', {wrap: true, color: 'neutrals.800'}, text);

export function walletDisbursementOnDemandDetail({wallet, params, timeZone}: ViewContext) {
  const payout = findPayout(wallet.quickPayouts, params.disbursementId);
  const {id, subtotal, total, sentAt, hasArrived, entries} = payout;
  const sales = entries.filter(({isNegative}) => !isNegative);
  const summary = card(
    !hasArrived && drawArrivalNote(),
    drawTitle(`Consignación: #${id}`, hasArrived),
    drawNote('Envío rápido a tu cuenta'),
    line(),
    figure('Subtotal', money(subtotal)),
    ...payout.deductions.map((deduction) => figure(deduction.product, money(deduction.total))),
    line(),
    figure(hasArrived ? 'Recibiste' : 'Recibirás', money(total), {isStrong: true}),
    line(),
    figure(hasArrived ? 'Transacciones que recibiste' : 'Transacciones que recibirás', String(sales.length)),
    line(),
    drawNote(`Enviado: ${moment(sentAt, timeZone)}`),
  );
  return drawWithSales(summary, 'Detalle de las transacciones', entries, getPayoutLook(hasArrived));
}

export function walletDisbursementDetail({wallet, params, timeZone}: ViewContext) {
  const payout = findPayout(wallet.payouts, params.disbursementId);
  const {id, subtotal, deductions, total, arrivesAt, hasArrived, entries} = payout;
  const summary = card(
    drawTitle(`Transacción: #${id}`, hasArrived),
    drawNote('Consignado a tu cuenta'),
    line(),
    deductions.length > 0 && figure('Subtotal', money(subtotal)),
    ...deductions.map((deduction) => figure(deduction.product, money(deduction.total))),
    figure(hasArrived ? 'Valor que recibiste' : 'Valor que recibirás', money(total), {isStrong: true}),
    line(),
    drawNote(`${hasArrived ? 'Recibido' : 'Lo recibirás'}: ${moment(arrivesAt, timeZone)}`),
  );
  return drawWithSales(summary, 'Ventas recibidas en esta consignación', entries, {color: 'green', state: 'Enviado'});
}

/** The card goes on top of the list, so that both scroll together, however many sales there are. */
function drawWithSales(summary: ReturnType<typeof node>, title: string, entries: Entry[], look: Props) {
  const header = node(
    'Box',
    {},
    summary,
    node('Text.M', {bold: true, role: 'heading', margin: {top: 'm', bottom: 'xs'}}, title),
  );
  return node(
    'Content',
    {lined: true},
    node('rn-flat-list', {
      data: entries.map((entry) => describeSaleRow(entry, look)),
      renderItem: drawRow('sales-detail-trx'),
      ListHeaderComponent: {$node: header},
      showsVerticalScrollIndicator: false,
      style: {flex: 1},
      contentContainerStyle: {paddingHorizontal: 16, paddingBottom: 24},
    }),
  );
}

const describeSaleRow = (entry: Entry, look: Props): Props => ({
  id: entry.id,
  name: entry.description,
  surname: entry.product,
  value: sign(entry),
  time: new Date(entry.date).toISOString(),
  ...(entry.isNegative
    ? {state: 'Pagado', color: 'red', Icon: {$component: 'RotatedTransactionIcon'}}
    : {...look, Icon: icon('Transaction')}),
});
