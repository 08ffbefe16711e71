import {act, fireEvent, screen} from '@testing-library/react-native';
import {useEffect, useEffectEvent} from 'react';
import {answerWith, currentRoute, openShop} from '@/testing/renderInApp';
import {useGlobalContext} from '../../context/GlobalContext';
import type {WalletSummary} from '../../services/types';
import {renderInWallet} from '../../testing/renderInWallet';
import {Home} from './Home';

const entry = (id: string, date: string, more: object) => ({
  id,
  date,
  value: 5000,
  description: `Transacción #${id}`,
  product: 'Datáfono',
  origin: 'SALE',
  isNegative: false,
  failed: false,
  rawStatus: {status: 1, statusLabel: 'Por enviar'},
  ...more,
});

const summary = {
  totalWallet: 9000,
  moneyPending: 14000,
  moneyIncoming: 0,
  services: {
    pos: {
      isEnabled: true,
      totalAmount: 2,
      transactions: [
        entry('1', '2023-02-10T10:00:00-05:00', {origin: 'REVIEW_APPROVED'}),
        entry('2', '2023-02-12T10:00:00-05:00', {failed: true}),
        entry('3', '2023-02-11T10:00:00-05:00', {isNegative: true}),
      ],
    },
  },
} as WalletSummary;

/** The summary is loaded by whoever shows the home. */
function LoadedHome() {
  const {query} = useGlobalContext().sharedServices.wallet;
  const load = useEffectEvent(() => void query());
  useEffect(() => load(), []);
  return <Home showOptions={{showWalletDisbursementsTab: true}} walletTransactions={summary} />;
}

async function openHome({answers = [{data: {payload: summary}}] as object[], flags = {}} = {}) {
  const shop = await openShop();
  answerWith({
    [`GET /orchestrator/wallet/transaction-by-store-id/${shop.store.id}`]: answers,
    [`GET /orchestrator/users/props/firstTimes/${shop.userId}`]: [{data: {walkthroughWalletHome: true}}],
  });
  await renderInWallet(<LoadedHome />, {shop, flags});
}

const press = (name: string | RegExp) => act(async () => fireEvent.press(screen.getByRole('button', {name})));

it('lists the newest first, below the first thing to know about any', async () => {
  await openHome();
  const texts = screen.getAllByText(/^Transacción #|concluyó|problemas|^-?\$5/).map(({props}) => props.children);
  expect(texts).toEqual([
    'La revisión concluyó y fue exitosa, pronto enviaremos el dinero a tu cuenta bancaria registrada.',
    ...['Transacción #2', '$5.000,00', 'Transacción #3', '-$5.000,00', 'Transacción #1', '$5.000,00'],
  ]);
});

it.each([
  {id: '2', route: 'transaction-detail', params: {transactionOrigin: 'SALE', hasTransactionError: true}},
  {id: '3', route: 'negative-entry-detail', params: {item: {value: 5000, origin: 'SALE'}}},
])('opens entry $id by $route', async ({id, route, params}) => {
  await openHome();
  await press(new RegExp(`Transacción #${id}`));
  expect(currentRoute()).toMatchObject({name: route, params: {transactionId: id, ...params}});
});

it('says that the money could not be loaded, and loads it again', async () => {
  await openHome({answers: [{status: 503}, {data: {payload: summary}}]});
  expect(screen.queryByText(/Ya recibiste en tu cuenta/)).toBeNull();
  await press('Intentar de nuevo');
  expect(await screen.findByText('Transacción #1')).toBeTruthy();
});

it.each([
  {hasCredit: true, shown: ['Solicita un crédito', 'Cuenta bancaria', 'Más opciones']},
  {hasCredit: false, shown: ['Cuenta bancaria', 'Credencial datáfono', 'Más opciones']},
])('puts the credit in the place of the terminal: $hasCredit', async ({hasCredit, shown}) => {
  await openHome({flags: {wallet_show_credit_quick_access_btn: hasCredit}});
  const names = screen.getAllByText(/crédito|Cuenta bancaria|Credencial|Más opciones/).map(({props}) => props.children);
  expect(names).toEqual(shown);
});
