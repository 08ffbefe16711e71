/*
 * Feeds the carousel with the banners of the home layout and disables it while there is no
 * connection.
 */
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {BannerCarousel} from './BannerCarousel';
import {useBannerCarouselProps} from './useBannerCarouselProps';

export function BannerCarouselLoad() {
  const {isConnected} = useInternetConnection();
  const {bannerCarouselProps} = useBannerCarouselProps();

  return <BannerCarousel banners={bannerCarouselProps} disabled={!isConnected} />;
}
