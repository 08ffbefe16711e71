/*
 * Turns the shopping section of the home layout into a title and items for BannerB2B. Without
 * blocks nothing is drawn, and a missing title becomes an empty text.
 */
import {BannerB2B, type ShoppingItem} from './BannerB2B';
import {useHomeService} from './useHomeService';

function useBannerB2BProps() {
  const {data, blocks} = useHomeService().shoppingSectionProps ?? {};

  return {
    bannerB2BProps: (blocks ?? []).map((block) => block.data as ShoppingItem),
    banerB2BTitle: String(data?.title ?? ''),
  };
}

export function BannerB2BLoad() {
  const {bannerB2BProps, banerB2BTitle} = useBannerB2BProps();

  return bannerB2BProps.length > 0 ? <BannerB2B title={banerB2BTitle} shoppingItems={bannerB2BProps} /> : null;
}
