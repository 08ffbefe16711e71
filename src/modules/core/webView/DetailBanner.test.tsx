import {fireEvent, render, screen} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit/theme';
import type {ComponentProps} from 'react';
import '@/modules/core/language/i18n';
import {useGetPOSUrl} from './useGetPOSUrl';
import {DetailBanner} from './DetailBanner';

const mockNavigation = {goBack: jest.fn(), setOptions: jest.fn()};
jest.mock('@react-navigation/native', () => ({useNavigation: () => mockNavigation, useIsFocused: () => true}));
jest.mock('react-native-safe-area-context', () => ({useSafeAreaInsets: () => ({top: 0})}));
jest.mock('./posLink', () => ({posLink: 'https://go.tallimo.example/bannerapp'}));
jest.mock('@/modules/core/connectivity/SyncContext', () => ({useInternetConnection: () => ({isConnected: true})}));
jest.mock('@/modules/core/language/LanguageContextProvider', () => ({
  useLanguageContext: () => ({home: {homeWebView: {closeButton: 'Cerrar'}}}),
}));
jest.mock('./useGetPOSUrl', () => ({useGetPOSUrl: jest.fn()}));

beforeEach(() => jest.clearAllMocks());

function openBanner(params: object, {posURL = '', isError = false}) {
  jest.mocked(useGetPOSUrl).mockReturnValue({posURL, isError, isLoaded: posURL !== '', error: undefined});
  render(<DetailBanner {...({route: {params}} as ComponentProps<typeof DetailBanner>)} />, {wrapper: ThemeProvider});
}

const getAddress = () => screen.getByTestId('webview-income').props.source.uri;
const terminalLink = 'https://go.tallimo.example/bannerapp?from=home';

it('opens an ordinary link without waiting for the terminal page', () => {
  openBanner({externalLink: 'https://shop.example/coffee'}, {isError: true});
  expect(getAddress()).toBe('https://shop.example/coffee');
});

it.each(['foo', 'javascript:alert(1)', 'data:text/html,Hola'])('opens no page for %s', (externalLink) => {
  openBanner({externalLink}, {});
  expect(screen.queryByTestId('webview-income')).toBeNull();
  fireEvent.press(screen.getByText('Cerrar'));
  expect(mockNavigation.goBack).toHaveBeenCalled();
});

it("opens the user's own page for the terminal offer", () => {
  openBanner({externalLink: terminalLink}, {posURL: 'https://terminal.example/purchase-order?token=t'});
  expect(getAddress()).toBe('https://terminal.example/purchase-order?token=t&showModalCrossell=true');
});

it('offers a way back when the terminal page cannot be built', () => {
  openBanner({externalLink: terminalLink}, {isError: true});
  expect(screen.getByTestId('generic-error')).toBeTruthy();
  fireEvent.press(screen.getByText('Cerrar'));
  expect(mockNavigation.goBack).toHaveBeenCalled();
});

it('shows the picture and text of a banner without a link', () => {
  openBanner({title: 'Café', description: 'Dos por uno'}, {isError: true});
  expect(screen.getByText('Dos por uno')).toBeTruthy();
});
