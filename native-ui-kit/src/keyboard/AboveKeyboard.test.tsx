/*
 * Checks how much room a view leaves for the keyboard, with the phone's window, its keyboard
 * events and the place of each view all faked. A test calls `take` before it renders, puts places
 * by test ID into the shared `places`, opens or closes the keyboard and reads the bottom padding
 * back. The expected room is the view's lower edge less the keyboard's upper edge, never below 0
 * nor above the window's height less that edge.
 */
import {act, render, screen} from '@testing-library/react-native';
import {Dimensions, Keyboard, Platform, StyleSheet, View} from 'react-native';
import {BackdropModal} from '../overlays/BackdropModal';
import {AboveKeyboard} from './AboveKeyboard';

interface Phone {
  os: 'ios' | 'android';
  height: number;
  shown: {screenY: number; height: number};
  hidden: {screenY: number; height: number};
}

const iphone: Phone = {
  os: 'ios',
  height: 844,
  shown: {screenY: 508, height: 336},
  hidden: {screenY: 844, height: 336},
};

/** Its status bar is 24 high and its navigation bar 48; the heights that it tells leave them out. */
const android: Phone = {
  os: 'android',
  height: 915,
  shown: {screenY: 570, height: 297},
  hidden: {screenY: 843, height: 0},
};

/** Where each view stands, from the top of the window. */
let places: Record<string, {top: number; height: number}>;

/**
 * Must run before the render, as the listeners are found among the recorded calls of
 * `addListener`.
 */
function take({os, height, shown, hidden}: Phone) {
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(Dimensions, 'get').mockReturnValue({width: 390, height, scale: 3, fontScale: 1});
  jest.spyOn(View.prototype as unknown as View, 'measure').mockImplementation(function measure(this: View, report) {
    // A view without an entry in `places` counts as filling the window, so a nested one would ask
    // for room of its own if nothing held it back.
    const {top, height: ownHeight} = places[this.props.testID ?? ''] ?? {top: 0, height};
    // The last two numbers are the place on the screen, the ones that `measureOnScreen` reads; the
    // first two are passed over.
    report(0, 0, 390, ownHeight, 0, top);
  });
  const listeners = jest.spyOn(Keyboard, 'addListener');
  // The asynchronous `act` lets the measuring, which waits for a promise, finish before the
  // padding is read.
  const tell = (name: string, metrics: Phone['shown']) =>
    act(async () => {
      const event = {duration: 0, easing: 'keyboard' as const, endCoordinates: {screenX: 0, width: 390, ...metrics}};
      for (const [type, listener] of listeners.mock.calls) if (type === name) listener(event);
    });
  // Follows the hook, which listens to the events before the move on iOS and to those after it on
  // Android.
  const tense = os === 'ios' ? 'Will' : 'Did';
  return {
    openKeyboard: () => tell(`keyboard${tense}Show`, shown),
    closeKeyboard: () => tell(`keyboard${tense}Hide`, hidden),
  };
}

/**
 * A view that isn't lifted has no `paddingBottom` in its style, which reads as 0.
 */
const readRoom = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style)?.paddingBottom ?? 0;

beforeEach(() => {
  places = {};
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// With the footer on the iPhone the view ends at 100 + 644 = 744, and 744 - 508 leaves 236. While
// sliding up it ends at 1744, so the limit of 844 - 508 = 336 holds. On Android that limit is 915
// - 570 = 345, more than the keyboard's own 297.
it.each([
  {phone: iphone, place: 'fills the window', top: 0, height: 844, room: 336},
  {phone: iphone, place: 'stands below a top bar', top: 100, height: 744, room: 336},
  {phone: iphone, place: 'has a footer below it', top: 100, height: 644, room: 236},
  {phone: iphone, place: 'ends above the keyboard', top: 100, height: 300, room: 0},
  {phone: iphone, place: 'is still sliding up', top: 900, height: 844, room: 336},
  {phone: android, place: 'fills the window', top: 0, height: 915, room: 345},
  {phone: android, place: 'has a footer below it', top: 80, height: 735, room: 245},
  {phone: android, place: 'is still sliding up', top: 900, height: 915, room: 345},
])('on $phone.os a view that $place makes $room of room', async ({phone, room, top, height}) => {
  const {openKeyboard, closeKeyboard} = take(phone);
  places.page = {top, height};
  render(<AboveKeyboard testID="page" />);

  await openKeyboard();
  expect(readRoom('page')).toBe(room);
  await closeKeyboard();
  expect(readRoom('page')).toBe(0);
});

it('looks again where it stands once the page has moved in', async () => {
  const {openKeyboard} = take(android);
  places.page = {top: 60, height: 795};
  render(<AboveKeyboard testID="page" />);
  await openKeyboard();
  expect(readRoom('page')).toBe(285);

  // No layout event follows this change, so only the hook's timer of 500 ms can notice it: 855 -
  // 570 = 285 becomes 915 - 570 = 345.
  places.page = {top: 0, height: 915};
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(readRoom('page')).toBe(345);
});

it('knows of a keyboard that was up before', async () => {
  take(iphone);
  jest.spyOn(Keyboard, 'metrics').mockReturnValue({screenX: 0, width: 390, ...iphone.shown});
  render(<AboveKeyboard testID="page" />);
  // No event is sent here; this only waits for the measuring that began when the view mounted.
  await act(async () => {});
  expect(readRoom('page')).toBe(336);
});

it('lifts what it holds once, and a modal by itself', async () => {
  const {openKeyboard} = take(iphone);
  render(
    <AboveKeyboard testID="page">
      <AboveKeyboard testID="form" />
      <BackdropModal isVisible testID="modal">
        <AboveKeyboard testID="list" />
      </BackdropModal>
    </AboveKeyboard>,
  );
  await openKeyboard();
  expect(['page', 'form', 'list'].map(readRoom)).toEqual([336, 0, 0]);
  // The modal's own outermost `AboveKeyboard` has to make the room although it is rendered within
  // a lifted page, while the list inside it stays at 0.
  const modalContent = screen.getByTestId('modal').findByType(AboveKeyboard).findByType(View);
  expect(modalContent.props.style).toContainEqual({paddingBottom: 336});
});
