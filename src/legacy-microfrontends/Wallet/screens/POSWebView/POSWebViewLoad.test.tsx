import {act, screen, waitFor} from '@testing-library/react-native';
import {BackHandler, Platform} from 'react-native';
import {WebView} from 'react-native-webview';
import {answerWith, currentRoute, openShop, renderInApp, type Shop} from '@/testing/renderInApp';

let shop: Shop;
beforeAll(async () => {
  shop = await openShop();
});

async function openPage() {
  jest.replaceProperty(Platform, 'OS', 'android');
  answerWith({'POST /orchestrator/wallet-rewards-sdui': [{data: {type: 'Text', children: ['Mi saldo']}}]});
  await renderInApp('Wallet', {screen: 'pos-webview'}, {shop});
  const {onMessage, source} = (await waitFor(() => screen.UNSAFE_getByType(WebView))).props;
  return (data: string, url = source.uri) => act(async () => onMessage({nativeEvent: {data, url}}));
}

const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
  listeners.unshift(listener);
  return {remove: () => void listeners.splice(listeners.indexOf(listener), 1)};
});
/** The last listener is asked first, until one has taken the press. */
const pressBack = () =>
  act(async () => void [...listeners].some((listener) => listener({type: 'hardwareBackPress', timeStamp: 0})));

it('leaves the page when the order is done, and for no other site', async () => {
  const post = await openPage();
  await post('buy_finished_login', 'https://bank.example/pay');
  await post('hello|/cart');
  expect(currentRoute()?.name).toBe('pos-webview');
  await post('buy_finished_login');
  expect(currentRoute()?.name).toBe('wallet-home');
});

it.each([
  {messages: [], leadsTo: 'wallet-home'},
  {messages: ['navigate|/cart'], leadsTo: 'pos-webview'},
  {messages: ['navigate|/cart', 'navigate|/purchase-order?step=2'], leadsTo: 'wallet-home'},
  {messages: ['navigate|/cart', 'navigate'], leadsTo: 'wallet-home'},
])("leads the phone's back button to $leadsTo after $messages", async ({messages, leadsTo}) => {
  const post = await openPage();
  for (const message of messages) await post(message);
  await pressBack();
  expect(currentRoute()?.name).toBe(leadsTo);
});
