/*
 * Runs useNotification together with a real PushPopup, and replaces only the platform's edges:
 * incoming messages, analytics and the opening of links. The mocked onReceived hands its listener
 * to the tests, which then play the part of the system by calling receive.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit';
import '@/modules/core/config/initConfig';
import '@/modules/core/language/addSignedInTexts';
import {links} from '@/platform/links';
import {productAnalytics} from '@/platform/productAnalytics';
import {pushMessages} from '@/platform/pushMessages';
import type {PushMessage} from '@/platform/pushMessages/types';
import {PushPopup} from './PushPopup';
import {useNotification} from './useNotification';

let receive: (message: PushMessage) => void;
// The hook subscribes in an effect, so receive is set only after render. The returned function
// stands in for the unsubscribe that the effect hands back to React.
jest.spyOn(pushMessages, 'onReceived').mockImplementation((listener) => {
  receive = listener;
  return () => {};
});
const logEvent = jest.spyOn(productAnalytics, 'logEvent').mockImplementation();
/**
 * Has to return a promise, because the hook chains a catch onto it.
 */
const open = jest.spyOn(links, 'open').mockResolvedValue();

function Root() {
  const {popup} = useNotification();
  return <PushPopup ref={popup} />;
}

const order = 'tallimo://shop/shopOrder/7';

it.each([
  {data: undefined, events: [], opened: []},
  {data: {deeplink: 'tallimo://balance'}, events: [], opened: [['tallimo://balance']]},
  {data: {deeplink: order}, events: [['shop_order_notification_opened', {}]], opened: [[order]]},
])('opens the link of a message that is tapped: $data', ({data, events, opened}) => {
  // Forgets the calls of the case before but keeps the mocked implementations.
  jest.clearAllMocks();
  render(<Root />, {wrapper: ThemeProvider});
  // A message without a notification body must not bring up the popup.
  act(() => receive({data: {isAlert: 'true'}}));
  expect(screen.queryByRole('alert')).toBeNull();

  act(() => receive({notification: {title: 'Café Luna', body: 'Hay un pedido'}, data}));
  fireEvent.press(screen.getByText('Hay un pedido'));

  expect(logEvent.mock.calls).toEqual(events);
  expect(open.mock.calls).toEqual(opened);
});

it('closes without opening its link', async () => {
  open.mockClear();
  render(<Root />, {wrapper: ThemeProvider});
  act(() => receive({notification: {title: 'Café Luna', body: 'Hay un pedido'}, data: {deeplink: order}}));
  fireEvent.press(screen.getByRole('button', {name: 'Cerrar'}));
  // The text goes only after the card has slid out, so this waits for the end of the animation
  // before looking for an opened link.
  await waitFor(() => expect(screen.queryByText('Hay un pedido')).toBeNull());
  expect(open).not.toHaveBeenCalled();
});
