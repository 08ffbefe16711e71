/*
 * Draws the carousel inside the whole app and presses its banners, to pin down where each kind of
 * link leads, what is logged and which banners remain when pictures fail. The opening of links is
 * mocked, so nothing leaves the test.
 */
import {fireEvent, screen} from '@testing-library/react-native';
import {MAX_COLUMN_WIDTH} from 'native-ui-kit/theme/sizes';
import {posLink} from '@/modules/core/webView/posLink';
import {engagement} from '@/platform/engagement';
import {links} from '@/platform/links';
import {currentRoute, openShop, renderInApp} from '@/testing/renderInApp';
import {BannerCarousel} from './BannerCarousel';

/**
 * The title equals the id, so a banner can be found by its accessible name.
 */
const banner = (id: string, externalLink?: string) => ({
  id,
  title: id,
  imageUrl: `https://shop.example/${id}`,
  externalLink,
});

it.each([
  {externalLink: 'https://shop.example/offers', opensOutside: true},
  {externalLink: 'tallimo://debts', opensOutside: true},
  {externalLink: `${posLink}?from=home`, opensOutside: false},
  {externalLink: 'ftp://shop.example', opensOutside: false},
  {externalLink: undefined, opensOutside: false},
])('opens $externalLink outside: $opensOutside', async ({externalLink, opensOutside}) => {
  // The rejection also proves that a link nothing can open doesn't break the press.
  const open = jest.spyOn(links, 'open').mockRejectedValue(new Error('Nothing opens it'));
  // A method that is already spied on gives back the same spy, so calls of an earlier row could
  // still be counted.
  open.mockClear();
  await renderInApp(<BannerCarousel banners={[banner('first', externalLink)]} />, {shop: await openShop()});
  fireEvent.press(screen.getByTestId('banner-carousel-item'));

  expect(open.mock.calls).toEqual(opensOutside ? [[externalLink]] : []);
  expect(currentRoute()?.name === 'DetailBanner').toBe(!opensOutside);
});

it('tells which banner was pressed, and leaves out those without a picture', async () => {
  const logEvent = jest.spyOn(engagement, 'logEvent');
  jest.spyOn(links, 'open').mockResolvedValue();
  const banners = [banner('first'), banner('second', 'https://shop.example'), banner('third')];
  await renderInApp(<BannerCarousel banners={banners} />, {shop: await openShop()});

  // One column width to the right rounds to position 1, the second banner.
  fireEvent.scroll(screen.getByTestId('banner-carousel'), {nativeEvent: {contentOffset: {x: MAX_COLUMN_WIDTH}}});
  fireEvent.press(screen.getByRole('button', {name: 'second'}));
  expect(logEvent).toHaveBeenCalledWith('bk_home_banner', {position: '1', title: 'second', id: 'second'});

  fireEvent(screen.getAllByTestId('banner-carousel-image')[1]!, 'error');
  expect(screen.getAllByTestId('banner-carousel-item')).toHaveLength(2);
  // Each error removes a banner, so the next one is looked up afresh at index 0.
  for (let left = 2; left > 0; left--) fireEvent(screen.getAllByTestId('banner-carousel-image')[0]!, 'error');
  expect(screen.queryByTestId('banner-carousel')).toBeNull();
});
