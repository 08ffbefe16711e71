/*
 * Finds three sections of the home layout by their ids, for the hooks that feed the banners.
 */
import {HomeSectionIds} from '@/modules/HomeV2/sections/homeSectionNames';
import {useSDUIHome} from '@/modules/HomeV2/SDUIHomeContext';

/** The sections that look themselves up in the layout. */
export function useHomeService() {
  const {data} = useSDUIHome().SDUIHomeResponse;
  // Gives the first match, or undefined if the layout lacks the section.
  const find = (id: string) => data.find((section) => section.id === id);

  return {
    walletSectionProps: find(HomeSectionIds.BannerWallet),
    bannersSectionProps: find(HomeSectionIds.BannerSection),
    shoppingSectionProps: find(HomeSectionIds.ShoppingSection),
  };
}
