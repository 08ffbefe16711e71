import type {ComponentType, ReactNode} from 'react';
import type {HomeSection} from '@/modules/HomeV2/types';
import {FeatureOnboardingWidget} from '@/modules/Onboarding/components/FeatureOnboardingWidget/FeatureOnboardingWidget';
import {BannerB2BLoad} from './Banners/BannerB2BLoad';
import {BannerCarouselLoad} from './Banners/BannerCarouselLoad';
import {BannerWalletLoad} from './Banners/BannerWalletLoad';
import {HomeSectionIds, HomeSectionUITypes} from './homeSectionNames';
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
const sectionsById: Sections = new Map([
  [HomeSectionIds.BannerWallet, BannerWalletLoad],
  [HomeSectionIds.BannerSection, BannerCarouselLoad],
  [HomeSectionIds.ShoppingSection, BannerB2BLoad],
]);

const sectionsByType: Sections = new Map<string, ComponentType<SectionProps>>([
  [HomeSectionUITypes.QuickAccessSection, QuickAccess],
  [HomeSectionUITypes.QuickAccessCard, QuickAccessCard],
  [
    HomeSectionUITypes.SectionTitleContainer,
    withSplitEnabled('cs_repurchase', 'repurchase_section')(SectionTitleContainer),
  ],
  [HomeSectionUITypes.RepurchaseProducts, Repurchase],
  [HomeSectionUITypes.SuggestedSection, SuggestedSection],
  [HomeSectionUITypes.SuggestedCard, SuggestedCard],
  [HomeSectionUITypes.StatisticsSection, StatisticsSection],
  [HomeSectionUITypes.OnboardingWidget, FeatureOnboardingWidget],
]);

/** What draws a node; nothing for a kind without a component, of which only the content shows. */
export const findSection = ({id, uiType}: HomeSection) => sectionsById.get(id) ?? sectionsByType.get(uiType);
