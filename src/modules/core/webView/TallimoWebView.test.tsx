/*
 * Draws a companion page within the app and then plays the part of that page: it takes the props
 * that reach the native web view and calls their handlers with messages and failures. The tests
 * look at the address that opens, at the messages the app obeys and at what the crash reporter
 * receives.
 */
import {act, screen, waitFor} from '@testing-library/react-native';
import {WebView} from 'react-native-webview';
import {queryClient} from '@/modules/core/query/queryClient';
import {useSession} from '@/modules/core/session/SessionContext';
import {crashReporter} from '@/platform/crashReporter';
import {links} from '@/platform/links';
import {productAnalytics} from '@/platform/productAnalytics';
import {currentRoute, openShop, renderInApp, type Shop} from '@/testing/renderInApp';
import {TallimoWebView} from './TallimoWebView';

// Jest lifts this above the imports, as the allowed hosts are worked out once, when their module
// loads. One host comes from the address and the other from the list.
jest.mock('@/platform/buildConfiguration', () => {
  const {buildConfiguration} = jest.requireActual('@/platform/buildConfiguration');
  const pages = {WEB_APP_URL: 'https://app.tallimo.example/es', WEB_APP_HOSTS: 'test.tallimo.example'};
  return {buildConfiguration: {...buildConfiguration, ...pages}};
});

const home = 'https://app.tallimo.example/es';

let shop: Shop;

beforeAll(async () => {
  shop = await openShop();
});

/**
 * Waits for the device id, because the page keeps the one from its first render. The parameters
 * are out of order on purpose.
 */
function Page() {
  const {deviceId} = useSession();
  return deviceId && <TallimoWebView path="/mesas/s1" queryParams={{zone: 'a', about: '1'}} />;
}

async function openPage() {
  await renderInApp(<Page />, {shop});
  return (await waitFor(() => screen.UNSAFE_getByType(WebView))).props;
}

it('opens the page with its parameters in order, and leaves no token in the cache', async () => {
  const {source} = await openPage();
  const deviceId = await productAnalytics.getDeviceId();
  expect(source.uri).toBe(`${home}/mesas/s1?about=1&amplitudeDeviceId=${deviceId}&zone=a`);
  expect(queryClient.getQueryData(['TABLES_TOKEN', shop.userId])).toBe('done');
});

it('does only what is listed, and only for its own pages', async () => {
  const {onMessage} = await openPage();
  // Links fail to open here, which must not keep later messages from being obeyed.
  const open = jest.spyOn(links, 'open').mockRejectedValue(new Error('Nothing opens it'));
  // A text goes out as it is, so that broken JSON can be sent; anything else is serialized first.
  const post = (message: unknown, url = `${home}/mesas/s1`) => {
    const data = typeof message === 'string' ? message : JSON.stringify(message);
    act(() => onMessage({nativeEvent: {data, url}}));
  };
  const navigate = {type: 'navigation', method: 'navigate', params: ['Balance', {tabId: '1'}]};

  // These only resemble an allowed host. The first merely begins with it, the second has it as a
  // user name before the real host `evil.example`, and the third is the domain above it.
  for (const host of ['app.tallimo.example.evil.example', 'app.tallimo.example@evil.example', 'tallimo.example']) {
    post(navigate, `https://${host}/`);
  }
  post(navigate, '');
  // `reset` isn't listed. The other names are found on any plain object through its prototype, so
  // only a lookup among its own names turns them away.
  for (const method of ['reset', 'constructor', '__proto__', 'toString']) post({type: 'navigation', method});
  for (const message of ['{', 'null', '5', {type: 'constructor', method: 'assign'}, {}]) post(message);
  // The page still stands, so none of these messages has led elsewhere.
  expect(screen.UNSAFE_getByType(WebView)).toBeVisible();

  post({type: 'linking', method: 'openURL', params: ['tallimo://balance']});
  expect(open).toHaveBeenCalledWith('tallimo://balance');
  // Comes last because it leaves the page: the request that was ignored before is obeyed from a
  // listed host.
  post(navigate, 'https://test.tallimo.example/');
  expect(currentRoute()).toMatchObject({name: 'Balance', params: {tabId: '1'}});
});

it('reports the failures of any page', async () => {
  const {onMessage, onError} = await openPage();
  const capture = jest.spyOn(crashReporter, 'captureException');
  const error = {message: 'No tables', name: 'TypeError'};
  const data = JSON.stringify({type: 'WEBVIEW_ERROR', method: 'goBack', error});

  // The sender is no allowed page, yet its failure is reported. The `goBack` in the same message
  // isn't run, as the type alone decides.
  onMessage({nativeEvent: {data, url: 'https://elsewhere.example'}});
  onError({nativeEvent: {description: 'No connection', code: -6}});

  expect(screen.UNSAFE_getByType(WebView)).toBeVisible();
  expect(capture.mock.calls).toEqual([
    [
      expect.objectContaining(error),
      expect.objectContaining({
        tags: expect.objectContaining({module: 'WebView', storeId: shop.store.id, webviewUrl: `${home}/mesas/s1`}),
        extra: expect.objectContaining({message: data, rawError: error}),
      }),
    ],
    [expect.objectContaining({message: 'No connection', name: 'WebViewNativeError'}), expect.anything()],
  ]);
});
