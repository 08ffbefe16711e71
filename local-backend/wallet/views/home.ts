import {ROUTES} from '@/legacy-microfrontends/Wallet/routes';
import {addUpMoney} from '../summary';
import type {Payout} from '../wallet';
import {describeEntryRow, drawRow} from './entryRow';
import {act, arg, card, icon, line, money, native, node, open, run, track, type Props} from './nodes';
import {drawShortcut, listShortcuts} from './quickAccess';
import {drawEntryAlert, getPayoutLook} from './statusMarks';
import type {ViewContext} from './ViewContext';

const openHistory = run(open(ROUTES.CONSIGMENT_HISTORY));
const offerQuickPayout = run(
  track('disbursement_on_demand_selected', ['amplitude']),
  act('openDisbursementOnDemandDrawer'),
);

export function walletHome(context: ViewContext) {
  const {wallet, flags} = context;
  if (!wallet.terminal) return drawOffer();

  return node(
    'Content',
    {lined: true, testID: 'wallet-home-completed'},
    node(
      'Box',
      {expand: true, padding: '0 m'},
      drawBalance(context),
      drawQuickAccess(context),
      flags.hasQuickPayouts ? drawTabs(context) : drawTransactions(context),
    ),
  );
}

function drawBalance({wallet, flags}: ViewContext) {
  const {totalWallet, moneyPending, moneyIncoming} = addUpMoney(wallet);
  return card(
    node(
      'Row',
      {justify: 'space-between', align: 'center'},
      node('Text.Sm', {expand: true, color: 'neutrals.800'}, 'Total que recibirás'),
      node('Text.Xl', {bold: true, lines: 1, margin: {left: 'xs'}}, money(totalWallet)),
    ),
    line(),
    node(
      'Row',
      {},
      drawStep(1, 'total-wallet', 'Dinero que aún no se envió a tu cuenta', 'Dinero por enviar', moneyPending, 'gray'),
      node('Divider.V', {gap: 'sm'}),
      drawStep(
        2,
        'money-incoming',
        'Dinero que está camino a tu cuenta y recibirás dentro de las próximas 24 hrs',
        'Dinero en camino',
        moneyIncoming,
        'blue',
      ),
    ),
    flags.hasQuickPayouts && line(),
    flags.hasQuickPayouts &&
      node(
        'Touchable',
        {
          row: true,
          align: 'center',
          padding: 'xs 0',
          onPress: offerQuickPayout,
        },
        node('Icon.Interface.Money', {width: 20, height: 20}),
        node(
          'Text.Sm',
          {bold: true, expand: true, margin: {left: 'xs'}, style: {textDecorationLine: 'underline'}},
          'Envío rápido a mi cuenta',
        ),
        node('Icon.Interface.Chevron', {rotation: 270}),
      ),
  );
}

/** Millions need the room of a smaller letter, and nobody should see a part of an amount. */
function fitInHalf({length}: string) {
  if (length > 18) return 'xs';
  return length > 13 ? 'sm' : 'm';
}

/** One half of the card, which the walkthrough points at. */
function drawStep(order: number, name: string, text: string, label: string, amount: number, color: string) {
  const shown = money(amount);
  return node(
    'CopilotStep',
    {order, name, text},
    node(
      'WalkthroughableView',
      {style: {flex: 1}},
      node(
        'Row',
        {align: 'center'},
        node('Avatar.Icon', {size: 'sm', color, Icon: icon('Transaction')}),
        node('Text.Xs', {wrap: true, color: 'neutrals.800', margin: {left: 'xxs'}}, label),
      ),
      node('Text', {bold: true, lines: 1, size: fitInHalf(shown), margin: {top: 'xxs'}}, shown),
    ),
  );
}

function drawQuickAccess(context: ViewContext) {
  const {flags} = context;
  const {credit, account, terminal, recharge, more} = listShortcuts(context);
  const shown = [flags.hasCredit ? credit : undefined, account, flags.hasCredit ? undefined : terminal]
    .concat(flags.hasRecharges ? recharge : undefined, more)
    .filter((shortcut) => shortcut !== undefined);
  return node(
    'Row',
    {justify: 'space-between', margin: {top: 'm'}},
    ...shown.map((shortcut) => drawShortcut(shortcut, {style: native('quickAccessBtnStyle')})),
  );
}

function drawTabs(context: ViewContext) {
  const tab = (name: string, title: string, content: ReturnType<typeof node>) =>
    node('Tab.Screen', {name, options: {title}, children: {$render: content}});
  return node(
    'Tab.Navigator',
    {
      initialRouteName: 'wallet-transactions',
      screenOptions: {lazy: true, tabBarScrollEnabled: true, tabBarActiveTintColor: '#1A2732'},
      tabBar: {$render: node('TabNavigator', {$props: arg('0'), TOTAL_TABS: 2})},
    },
    tab('wallet-transactions', 'Transacciones', drawTransactions(context)),
    tab('wallet-quick-disbursement', 'Envíos rápidos', drawQuickPayouts(context)),
  );
}

function drawTransactions({wallet, flags}: ViewContext) {
  const {entries} = wallet;
  if (entries.length === 0) {
    return drawScrolling(
      node('EmptyStateView', {
        type: 'NOT_FOUND',
        sourceScreen: ROUTES.WALLET_HOME,
        hasCTA: true,
        onPressCTA: openHistory,
      }),
    );
  }

  // The first entry that has something to say speaks for all.
  const alert = entries.map(drawEntryAlert).find(Boolean);
  const heading = node(
    'Box',
    {padding: {top: alert || !flags.hasQuickPayouts ? 'sm' : 0}},
    !flags.hasQuickPayouts && node('Text.M', {bold: true, role: 'heading'}, 'Transacciones'),
    !flags.hasQuickPayouts &&
      node(
        'Text.Sm',
        {wrap: true, margin: {bottom: 'm'}},
        'Recibirás el dinero de tus transacciones luego de 24 horas hábiles.',
      ),
    alert,
  );
  return node(
    'Box',
    {expand: true, background: 'neutrals.white'},
    drawList(entries.map(describeEntryRow), 'wallet-transaction-detail-cta', {ListHeaderComponent: {$node: heading}}),
    node(
      'Box',
      {padding: 'sm 0', background: 'neutrals.white'},
      node('Button', {full: true, onPress: openHistory}, 'Ver consignaciones recibidas'),
    ),
  );
}

const drawList = (data: Props[], testID: string, props: Props = {}) =>
  node('rn-flat-list', {
    data,
    renderItem: drawRow(testID),
    showsVerticalScrollIndicator: false,
    style: {flex: 1},
    ...props,
  });

const drawScrolling = (...content: ReturnType<typeof node>[]) =>
  node(
    'rn-scroll-view',
    {showsVerticalScrollIndicator: false, style: {backgroundColor: '#FFFFFF'}, contentContainerStyle: {flexGrow: 1}},
    ...content,
  );

function drawQuickPayouts({wallet}: ViewContext) {
  if (wallet.quickPayouts.length === 0) {
    const button = (label: string, props: Props) => node('Button', {full: true, size: 'sm', ...props}, label);
    return drawScrolling(
      node(
        'EmptyStateView',
        {type: 'NOT_FOUND_DISBURSEMENTS', sourceScreen: ROUTES.WALLET_HOME},
        button('Ver consignaciones recibidas', {margin: {top: 'm'}, onPress: openHistory}),
        button('Realizar un envío rápido', {
          margin: 'xs 0',
          hierarchy: 'secondary',
          onPress: offerQuickPayout,
        }),
      ),
    );
  }
  return node(
    'Box',
    {expand: true, background: 'neutrals.white'},
    drawList(wallet.quickPayouts.map(describePayoutRow), 'trx-disbursment-on-demand'),
  );
}

const describePayoutRow = ({id, total, sentAt, hasArrived}: Payout): Props => ({
  ...getPayoutLook(hasArrived),
  id,
  name: `Envío rápido #${id}`,
  surname: 'Mi dinero',
  value: total,
  time: new Date(sentAt).toISOString(),
  Icon: icon('Transaction'),
  onPress: run(open(ROUTES.DISBURSEMENT_ON_DEMAND_DETAIL, {disbursementId: id})),
});

/** For a store without a card terminal. */
function drawOffer() {
  return node(
    'Content',
    {testID: 'wallet-home-completed', padding: '0 m'},
    drawScrolling(
      node(
        'EmptyStateView',
        {
          justify: 'center',
          source: native('emptyStateImgSource'),
          imgProps: native('emptyStateImgStyle'),
          title: 'Adquiere tu datáfono de Tallimo',
          message:
            'Aumenta y digitaliza tus ventas, genera más ingresos y recibe el dinero en tu cuenta de forma segura y práctica',
        },
        node(
          'Button',
          {
            full: true,
            size: 'md',
            style: native('emptyStateTopBtnStyles'),
            onPress: run(act('openActivationDrawer'), track('wallet_mpos_acquisition_started')),
          },
          'Quiero mi datáfono',
        ),
        node(
          'Button',
          {
            full: true,
            size: 'md',
            hierarchy: 'secondary',
            style: native('emptyStateBottomBtnStyles'),
            onPress: run(act('openSupportCTA')),
          },
          'Hablar con un asesor',
        ),
      ),
    ),
    node('POSActivationDrawer', {
      open: native('showPOSActivationDrawer'),
      onClose: run(act('closeActivationDrawer')),
      onActivatePress: run(
        act('closeActivationDrawer'),
        track('wallet_mpos_acquisition_redirection_started'),
        open(ROUTES.WALLET_POS_WEBVIEW),
      ),
    }),
  );
}
