/** What the home service calls the nodes that are known by their id. */
export const HomeSectionIds = {
  BannerWallet: 'home_games_container',
  BannerSection: 'advertising_banner_section',
  ShoppingSection: 'shopping_section',
  ContactCardSection: 'contact_card_section',
  SuggestedSection: 'suggested_section',
  StatisticsSection: 'statistics_section',
  OnboardingSection: 'onboarding_section',
} as const;

/** What it calls the kinds of nodes. */
export const HomeSectionUITypes = {
  QuickAccessSection: 'home_quick_access',
  QuickAccessCard: 'quick_access',
  SectionTitleContainer: 'home_section',
  RepurchaseProducts: 'home_repurchase_products',
  SuggestedSection: 'home_suggested',
  SuggestedCard: 'suggested_action',
  StatisticsSection: 'home_statistics',
  OnboardingWidget: 'onboarding_widget',
  ManageBusinessButton: 'manage_action',
  ManageBusinessList: 'manage_actions_list',
  BenefitsActionsList: 'benefits_actions_list',
  BenefitAction: 'benefit_action',
  ContactCard: 'contact_card',
  ShoppingProduct: 'home_shopping_aisle_item',
} as const;
