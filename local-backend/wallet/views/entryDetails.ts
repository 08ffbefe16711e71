import {WalletTransactionEntryOrigin as ORIGIN} from '@/legacy-microfrontends/Wallet/enumerations';
import {add, money as round} from '../../books/money';
import {refuse} from '../../http/refuse';
import type {Entry} from '../entries';
import {hasFailed} from '../summary';
import {card, figure, line, money, moment, node, page} from './nodes';
import {drawEntryAlert, drawEntryTag, drawTag} from './statusMarks';
import type {ViewContext} from './ViewContext';

function findEntry({wallet}: ViewContext, id: unknown, isNegative: boolean) {
  // Details stay open, and links stay valid, after the money has arrived.
  const entries = [...wallet.entries, ...wallet.payouts.flatMap((payout) => payout.entries)];
  const entry = entries.find((candidate) => candidate.id === String(id) && candidate.isNegative === isNegative);
  if (!entry) throw refuse(404, 'There is no such transaction');
  return entry;
}

const drawHead = (id: string, tag: ReturnType<typeof node>, type: string, product: string) => [
  node(
    'Row',
    {justify: 'space-between', align: 'center'},
    node('Text.M', {expand: true, color: 'neutrals.800'}, `Transacción: #${id}`),
    tag,
  ),
  node('Text.Sm', {color: 'neutrals.800'}, `${type} • `, node('UnsafeBold', {}, product)),
  line(),
];

const drawDate = (label: string, date: number, timeZone: string) =>
  node('Text.Sm', {color: 'neutrals.800'}, `${label}: ${moment(date, timeZone)}`);

export function walletTransactionDetail(context: ViewContext) {
  const {params, timeZone} = context;
  const entry = findEntry(context, params.transactionId, false);
  const isRefund = entry.origin === ORIGIN.DISBURSEMENT_ON_DEMAND;
  const needsHelp = hasFailed(entry) || entry.origin === ORIGIN.REVIEW;

  return page(
    card(
      drawEntryAlert(entry),
      ...(isRefund
        ? drawHead(entry.id, drawEntryTag(entry), 'Comisión', 'Mi dinero')
        : drawHead(entry.id, drawEntryTag(entry), 'Venta', 'Datáfono')),
      ...(isRefund ? [] : drawDeductions(entry)),
      figure('Total que recibirás', money(entry.value), {isStrong: true}),
      line(),
      drawDate(isRefund ? 'Fecha de devolución' : 'Venta realizada', entry.date, timeZone),
    ),
    needsHelp && node('Box', {expand: true}),
    needsHelp && node('Box', {margin: {top: 'l'}}, node('HelpButton')),
  );
}

/** What was taken off a sale. The rates are parts of one, and shown in percent. */
function drawDeductions({sale, value}: Entry) {
  const {value: subtotal, fees} = sale ?? {value, fees: {}};
  const percent = (rate = 0) => round(Number((rate * 100).toPrecision(12)));
  const deductions: [label: string, amount: number | undefined][] = [
    [`Costo de transacción (${percent(fees.credit_card).toFixed(2)}%)`, fees.fee_credit_card],
    [`Retefuente (${percent(fees.retefuente)}%)`, fees.tax_retefuente],
    [`ReteICA (${percent(fees.reteica)}%)`, fees.tax_reteica],
    [`ReteIVA (${percent(fees.reteiva)}% del valor del IVA)`, fees.tax_reteiva],
  ];
  // Some terminals tell only what is left.
  const others = round(subtotal - value - add(deductions.map(([, amount = 0]) => amount)));
  if (others !== 0) deductions.push(['Otras deducciones', others]);

  return [
    figure('Subtotal', money(subtotal)),
    line(),
    node('Text.Sm', {bold: true, role: 'heading'}, 'Deducciones'),
    ...deductions.map(([label, amount = 0]) => figure(label, money(0 - amount))),
    line(),
  ];
}

export function walletNegativeEntryDetail(context: ViewContext) {
  // The list hands the entry over as well, but only the store's own record counts.
  const {id, origin, value, date} = findEntry(context, context.params.negativeEntryId, true);
  const texts =
    origin === ORIGIN.DISBURSEMENT_ON_DEMAND
      ? {date: 'Cobrado', type: 'Comisión', product: 'Mi dinero', amount: 'Monto de comisión'}
      : {date: 'Enviado', type: 'Recarga', product: 'Ingresos extra', amount: 'Monto recargado'};

  return page(
    card(
      ...drawHead(id, drawTag('red', 'PAGADO'), texts.type, texts.product),
      figure(texts.amount, money(0 - value)),
      line(),
      drawDate(texts.date, date, context.timeZone),
    ),
  );
}
