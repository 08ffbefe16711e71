/*
 * Logs the press on a banner and decides whether it opens a link or the detail page.
 */
import {useNavigation} from '@react-navigation/native';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {posLink} from '@/modules/core/webView/posLink';
import {isLinkingRoute} from '@/modules/HomeV2/sections/isLinkingRoute';
import {links} from '@/platform/links';
import type {CarouselBanner} from './useBannerCarouselProps';

export function eventCarrousel({title, id}: CarouselBanner, position: number) {
  // One event goes to both analytics services; position 1 is sent as the text '1'.
  const event = {eventName: 'bk_home_banner', args: {position: String(position), title, id}};
  NewGlobalEvent({BrazeEvents: [event], AmplitudeEvents: [event]});
}

export function useHandlePressBanner() {
  const navigation = useNavigation();

  /** A link opens by itself; everything else, the offer of a card terminal included, has a page in the app. */
  const resolveOnPressBannerItem = (banner: CarouselBanner) => {
    const {externalLink} = banner;
    // A link that contains posLink goes to the page even if it could be opened, and so does a kind
    // of link that isLinkingRoute refuses.
    if (externalLink && isLinkingRoute(externalLink) && !externalLink.includes(posLink)) {
      links.open(externalLink).catch(() => {});
    } else {
      navigation.navigate('DetailBanner', banner);
    }
  };

  return {resolveOnPressBannerItem};
}
