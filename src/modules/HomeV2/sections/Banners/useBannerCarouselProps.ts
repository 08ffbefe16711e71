/*
 * Picks the 'home_banner' blocks out of the banner section, in their order; a missing section
 * gives an empty list.
 */
import {useHomeService} from './useHomeService';

export interface CarouselBanner {
  id?: string;
  imageUrl?: string;
  title?: string;
  description?: string;
  externalLink?: string;
}

export function useBannerCarouselProps() {
  const blocks = useHomeService().bannersSectionProps?.blocks ?? [];

  return {
    bannerCarouselProps: blocks.filter(({uiType}) => uiType === 'home_banner').map(({data}): CarouselBanner => data),
  };
}
