import {formatInTimeZone} from 'date-fns-tz/formatInTimeZone';
import {z} from 'zod';
import {ROUTES} from '@/legacy-microfrontends/Wallet/routes';
import {maskAccountNumber} from '@/legacy-microfrontends/Wallet/utils/maskAccountNumber';
import {add} from '../../books/money';
import {refuse} from '../../http/refuse';
import {getBankAccount} from '../bankAccounts';
import {findArrived} from '../describePayouts';
import type {Payout} from '../wallet';
import {act, arg, line, money, moment, native, node, open, run, track, type Props} from './nodes';
import type {ViewContext} from './ViewContext';

const date = z.coerce.date().transform((value) => value.getTime());

const periodSchema = z.object({
  intervalType: z.string().default(''),
  startDate: date,
  endDate: date,
});

/** The hour that a clock shows, written as if it were one of Greenwich. The app turns it back. */
const asClockTime = (instant: number, timeZone: string) =>
  formatInTimeZone(instant, timeZone, "yyyy-MM-dd'T'HH:mm:ss.SSS'Z'");

export function walletConsignmentHistory({wallet, flags, params, timeZone}: ViewContext) {
  const {success, data: period} = periodSchema.safeParse(params);
  if (!success) throw refuse(400, 'The period is missing');
  const {startDate, endDate, intervalType: type} = period;
  const payouts = findArrived(wallet.payouts, {startDate, endDate});
  const range = {type, startDate: asClockTime(startDate, timeZone), endDate: asClockTime(endDate, timeZone)};

  const header = node(
    'Box',
    {},
    flags.hasReports && drawReportCard(add(payouts.map(({total}) => total)), range),
    payouts.length > 0 && node('Text.M', {bold: true, role: 'heading'}, 'Consignaciones recibidas en tu cuenta'),
  );
  return node('rn-flat-list', {
    testID: 'wallet-consignment-history-completed',
    data: payouts.map((payout) => describeRow(payout, timeZone)),
    renderItem: {
      $render: node('WalletTransactionItem', {
        value: arg('0.item.value'),
        date: arg('0.item.date'),
        onPress: arg('0.item.onPress'),
        status: 'Enviado',
        concept: 'Enviado a tu cuenta',
        ItemType: 'CONSIGNMENTS',
        withBorder: true,
        withNavigationStyle: true,
        testID: 'wallet-disbursement-detail-cta',
      }),
    },
    ListHeaderComponent: {$node: header},
    ListEmptyComponent: {
      $node: node('ErrorHandlerView', {errorType: 'NOT_FOUND', sourceScreen: ROUTES.CONSIGMENT_HISTORY}),
    },
    showsVerticalScrollIndicator: false,
    style: {flex: 1},
    contentContainerStyle: {padding: 16},
  });
}

const describeRow = ({id, total, arrivesAt}: Payout, timeZone: string): Props => ({
  id,
  value: total,
  date: moment(arrivesAt, timeZone),
  onPress: run(open(ROUTES.DISBURSEMENT_DETAIL, {disbursementId: id}), track('wallet_deposit_detail_started')),
});

function drawReportCard(amount: number, range: Props) {
  const color = amount === 0 ? 'neutrals.600' : 'neutrals.900';
  const fill = amount === 0 ? '#8799AB' : '#1A2732';
  return node(
    'UnsafeCard',
    {margin: {bottom: 'l'}},
    node(
      'Row',
      {align: 'center'},
      node('rn-image', {source: native('walletMoneyImage'), style: native('walletMoneyImageStyle')}),
      node('Text.M', {expand: true, color: 'neutrals.800', margin: {left: 'xs'}}, 'Consignado'),
      node('Text.M', {bold: true, lines: 1, margin: {left: 'xs'}}, money(amount)),
    ),
    line(),
    node(
      'Touchable',
      {
        row: true,
        align: 'center',
        padding: 'xs 0',
        accessibilityRole: 'button',
        disabled: amount === 0,
        onPress: run(track('wallet_payout_report_selected', ['amplitude']), act('openSendReportEmailDrawer', range)),
      },
      node('Icon.Interface.Mail', {fill, width: native('mailIconSize'), height: native('mailIconSize')}),
      node(
        'Text.Sm',
        {bold: true, expand: true, color, margin: {left: 'xs'}, style: {textDecorationLine: 'underline'}},
        'Descargar reporte',
      ),
      node('Icon.Interface.Chevron', {fill, rotation: 270}),
    ),
  );
}

/** Where the money goes, below the history. */
export function walletBankInformationCard({holder, c}: ViewContext) {
  const account = getBankAccount(c.var.backend.db, holder.storeId);
  const row = (name: string, text: string) =>
    node(
      'Row',
      {align: 'center', margin: {top: 'xs'}},
      node(`Icon.Interface.${name}`, {width: native('iconSize'), height: native('iconSize')}),
      node('Text.Sm', {wrap: true, color: 'neutrals.800', margin: {left: 'xs'}}, text),
    );
  if (!account) {
    return node('UnsafeCard', {}, row('Info', 'Agrega tu cuenta bancaria para recibir tu dinero.'));
  }
  return node(
    'UnsafeCard',
    {},
    node('Text.M', {bold: true, role: 'heading'}, 'Abonamos tu dinero en esta cuenta'),
    row('Bank', account.bank.bankDescription),
    row('Wallet', maskAccountNumber(account.accountNumber)),
  );
}
