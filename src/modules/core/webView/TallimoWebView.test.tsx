import {QueryClientProvider} from '@tanstack/react-query';
import {render, screen, waitFor} from '@testing-library/react-native';
import {WebView} from 'react-native-webview';
import {queryClient} from '@/modules/core/query/queryClient';
import {crashReporter} from '@/platform/crashReporter';
import {links} from '@/platform/links';
import {TallimoWebView} from './TallimoWebView';

jest.mock('@/platform/buildConfiguration', () => ({
  buildConfiguration: {WEB_APP_URL: 'https://app.tallimo.example/es', WEB_APP_HOSTS: 'test.tallimo.example'},
}));
const mockNavigation = {navigate: jest.fn(), goBack: jest.fn(), reset: jest.fn()};
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => mockNavigation,
  useIsFocused: () => true,
  useFocusEffect: () => {},
}));
jest.mock('@/modules/core/session/SessionContext', () => ({
  useSession: () => ({user: {id: 'u1'}, store: {id: 's1', name: 'Luna'}, deviceId: 'phone 1'}),
}));
jest.mock('@/modules/core/country/GlobalContext', () => ({useGlobalContext: () => ({country: {locale: 'es-CO'}})}));
jest.mock('./setupCookiesForWebview', () => ({setupCookiesForWebview: async () => {}}));

const home = 'https://app.tallimo.example/es';

async function openPage() {
  render(
    <QueryClientProvider client={queryClient}>
      <TallimoWebView path="/mesas/s1" queryParams={{zone: 'a', about: '1'}} />
    </QueryClientProvider>,
  );
  return (await waitFor(() => screen.UNSAFE_getByType(WebView))).props;
}

afterEach(() => {
  queryClient.clear();
  jest.clearAllMocks();
});

it('opens the page with its parameters in order, and leaves no token in the cache', async () => {
  const {source} = await openPage();
  expect(source.uri).toBe(`${home}/mesas/s1?about=1&amplitudeDeviceId=phone+1&zone=a`);
  expect(queryClient.getQueryData(['TABLES_TOKEN', 'u1'])).toBe('done');
});

it('does only what is listed, and only for its own pages', async () => {
  const {onMessage} = await openPage();
  const open = jest.spyOn(links, 'open').mockRejectedValue(new Error('Nothing opens it'));
  const post = (message: unknown, url = `${home}/mesas/s1`) =>
    onMessage({nativeEvent: {data: typeof message === 'string' ? message : JSON.stringify(message), url}});
  const navigate = {type: 'navigation', method: 'navigate', params: ['Balance', {tabId: '1'}]};

  for (const host of ['app.tallimo.example.evil.example', 'app.tallimo.example@evil.example', 'tallimo.example']) {
    post(navigate, `https://${host}/`);
  }
  post(navigate, '');
  for (const method of ['reset', 'constructor', '__proto__', 'toString']) post({type: 'navigation', method});
  for (const message of ['{', 'null', '5', {type: 'constructor', method: 'assign'}, {}]) post(message);
  expect(mockNavigation.navigate).not.toHaveBeenCalled();
  expect(mockNavigation.reset).not.toHaveBeenCalled();

  post(navigate);
  post(navigate, 'https://test.tallimo.example/');
  post({type: 'linking', method: 'openURL', params: ['tallimo://balance']});
  expect(mockNavigation.navigate.mock.calls).toEqual([navigate.params, navigate.params]);
  expect(open).toHaveBeenCalledWith('tallimo://balance');
});

it('reports the failures of any page', async () => {
  const {onMessage, onError} = await openPage();
  const capture = jest.spyOn(crashReporter, 'captureException');
  const error = {message: 'No tables', name: 'TypeError'};
  const data = JSON.stringify({type: 'WEBVIEW_ERROR', method: 'goBack', error});

  onMessage({nativeEvent: {data, url: 'https://elsewhere.example'}});
  onError({nativeEvent: {description: 'No connection', code: -6}});

  expect(mockNavigation.goBack).not.toHaveBeenCalled();
  expect(capture.mock.calls).toEqual([
    [
      expect.objectContaining(error),
      expect.objectContaining({
        tags: expect.objectContaining({module: 'WebView', storeId: 's1', webviewUrl: `${home}/mesas/s1`}),
        extra: expect.objectContaining({message: data, rawError: error}),
      }),
    ],
    [expect.objectContaining({message: 'No connection', name: 'WebViewNativeError'}), expect.anything()],
  ]);
});
