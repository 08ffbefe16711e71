/*
 * Checks that a decoded link waits for the navigation and that unusable links are dropped. Fake
 * timers stand for the retry interval of one second.
 */
import {isNavigationReadyRef} from '@/modules/core/navigation/navigationRef';
import {links} from '@/platform/links';
import {singularLinkCallBack} from './singularLinkCallBack';

jest.useFakeTimers();

const open = jest.spyOn(links, 'open').mockResolvedValue();
const canOpen = jest.spyOn(links, 'canOpen').mockResolvedValue(true);

it('opens a link once, when there are screens for it', async () => {
  await singularLinkCallBack({deeplink: 'tallimo%3A%2F%2Fhome%2Fattributions%2FA1'});
  jest.advanceTimersByTime(3000);
  expect(open).not.toHaveBeenCalled();

  isNavigationReadyRef.current = true;
  jest.advanceTimersByTime(3000);
  // Three more ticks pass, but the first one clears the interval, so the link opens once.
  expect(open.mock.calls).toEqual([['tallimo://home/attributions/A1']]);
});

// A lone `%` fails in decoding; the other link decodes, but `canOpen` rejects it. Navigation is
// still ready from the test above, so only dropping keeps them closed.
it.each([
  {deeplink: '%', isKnown: true},
  {deeplink: 'other%3A%2F%2Fapp', isKnown: false},
])('drops the link $deeplink', async ({deeplink, isKnown}) => {
  open.mockClear();
  canOpen.mockImplementation(() => (isKnown ? Promise.resolve(true) : Promise.reject(new Error('No app for it'))));
  await singularLinkCallBack({deeplink});
  jest.advanceTimersByTime(3000);
  expect(open).not.toHaveBeenCalled();
});
