/*
 * Opens the banner screen within the app for an ordinary link, for the terminal offer, for links
 * that are no web page and for no link at all. The tests share one shop, opened before the first
 * of them, and read the address from the props of the web view. Connection and token are taken
 * away and given back to see how the screen recovers.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import {identity} from '@/platform/identity';
import {currentRoute, openShop, renderInApp, setConnected, type Shop} from '@/testing/renderInApp';
import {posLink} from './posLink';

let shop: Shop;

beforeAll(async () => {
  shop = await openShop();
});

const openBanner = (params: Screens['DetailBanner']) => renderInApp('DetailBanner', params, {shop});
const getAddress = () => screen.getByTestId('webview-income').props.source.uri;

/**
 * Works where no page has opened too, since the row to close stands above whatever the screen
 * shows.
 */
function expectWayBack() {
  fireEvent.press(screen.getByText('Cerrar'));
  expect(currentRoute()?.name).toBe('Home');
}

it('opens an ordinary link', async () => {
  await openBanner({externalLink: 'https://shop.example/coffee'});
  expect(getAddress()).toBe('https://shop.example/coffee');
});

it('opens a link once there is a connection, and keeps it after that', async () => {
  await renderInApp('DetailBanner', {externalLink: 'https://shop.example/coffee'}, {shop, isConnected: false});
  expect(screen.queryByTestId('webview-income')).toBeNull();

  act(() => setConnected(true));
  expect(getAddress()).toBe('https://shop.example/coffee');
  // Losing the connection later must not take away a page that is in use.
  act(() => setConnected(false));
  expect(getAddress()).toBe('https://shop.example/coffee');
});

it('offers to draw a page again that the phone ends as soon as it is drawn', async () => {
  await openBanner({externalLink: 'https://shop.example/coffee'});
  // `getByTestId` throws when it finds nothing, so the page has to outlive the first end and give
  // way only after the second.
  for (let end = 0; end < 2; end++) fireEvent(screen.getByTestId('webview-income'), 'renderProcessGone');
  expect(screen.queryByTestId('webview-income')).toBeNull();

  fireEvent.press(screen.getByRole('button', {name: 'Intentar de nuevo'}));
  expect(getAddress()).toBe('https://shop.example/coffee');
});

// `foo` is no full address, and the other two carry their own content instead of naming a web
// page.
it.each(['foo', 'javascript:alert(1)', 'data:text/html,Hola'])('opens no page for %s', async (externalLink) => {
  await openBanner({externalLink});
  expect(screen.queryByTestId('webview-income')).toBeNull();
  expectWayBack();
});

it("opens the user's own page for the terminal offer, when it can be built", async () => {
  // Without a token no address can be built, so the offer to try again takes the place of the
  // page.
  const getToken = jest.spyOn(identity, 'getToken').mockRejectedValue(new Error('offline'));
  await openBanner({externalLink: `${posLink}?from=home`});
  expect(screen.queryByTestId('webview-income')).toBeNull();

  // The mock goes before the press, so that the second attempt can get a token.
  getToken.mockRestore();
  fireEvent.press(screen.getByRole('button', {name: 'Intentar de nuevo'}));
  await screen.findByTestId('webview-income');
  expect(getAddress()).toMatch(/\/purchase-order\?token=[\w%]+&showModalCrossell=true$/);
  expectWayBack();
});

it('shows the picture and text of a banner without a link', async () => {
  await openBanner({title: 'Café', description: 'Dos por uno'});
  expect(screen.getByText('Dos por uno')).toBeVisible();
});
