import type {ComponentType, ReactNode} from 'react';
import type {HomeSection} from '@/modules/HomeV2/types';
import {FeatureOnboardingWidget} from '@/modules/Onboarding/components/FeatureOnboardingWidget/FeatureOnboardingWidget';
import {BannerB2BLoad} from './Banners/BannerB2BLoad';
import {BannerCarouselLoad} from './Banners/BannerCarouselLoad';
import {BannerWalletLoad} from './Banners/BannerWalletLoad';
import {QuickAccess} from './QuickAccess/QuickAccess';
import {QuickAccessCard} from './QuickAccess/QuickAccessCard';
import {Repurchase} from './Repurchase';
import {SectionTitleContainer} from './SectionTitleContainer';
import {StatisticsSection} from './Statistics/StatisticsSection';
import {SuggestedCard} from './Suggested/SuggestedCard';
import {SuggestedSection} from './Suggested/SuggestedSection';
import {withSplitEnabled} from './withSplitEnabled';

interface SectionProps extends Omit<HomeSection<any>, 'uiType' | 'blocks'> {
  isConnected: boolean;
  /** The nodes in it, drawn. */
  children?: ReactNode;
}

type Sections = Map<string, ComponentType<SectionProps>>;

/** These have a component of their own, whatever their kind is. */
const HomeSectionIds: Sections = new Map([
  ['home_games_container', BannerWalletLoad],
  ['advertising_banner_section', BannerCarouselLoad],
  ['shopping_section', BannerB2BLoad],
]);

const HomeSectionUITypes: Sections = new Map<string, ComponentType<SectionProps>>([
  ['home_quick_access', QuickAccess],
  ['quick_access', QuickAccessCard],
  ['home_section', withSplitEnabled('cs_repurchase', 'repurchase_section')(SectionTitleContainer)],
  ['home_repurchase_products', Repurchase],
  ['home_suggested', SuggestedSection],
  ['suggested_action', SuggestedCard],
  ['home_statistics', StatisticsSection],
  ['onboarding_widget', FeatureOnboardingWidget],
]);

/** What draws a node; nothing for a kind that isn't known. */
export const findSection = ({id, uiType}: HomeSection) => HomeSectionIds.get(id) ?? HomeSectionUITypes.get(uiType);
