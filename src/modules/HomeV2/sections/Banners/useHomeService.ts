import {useSDUIHome} from '@/modules/HomeV2/SDUIHomeContext';

/** The sections that look themselves up in the layout. */
export function useHomeService() {
  const {data} = useSDUIHome().SDUIHomeResponse;
  const find = (id: string) => data.find((section) => section.id === id);

  return {
    walletSectionProps: find('home_games_container'),
    bannersSectionProps: find('advertising_banner_section'),
    shoppingSectionProps: find('shopping_section'),
  };
}
