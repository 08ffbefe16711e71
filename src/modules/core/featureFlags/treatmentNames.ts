/** Flags that the app's features ask for one by one. */
export const SplitIOTreatmentNames = {
  StockNavbarButton: 'stock_navbar_button',
  TofuUserPhoneLogin: 'tofu_userPhonelogin',
  tofu_welcome2: 'tofu_welcome2',
  TofuAddressRequestFlow: 'tofu_addressRequestFlow',
  TofuLocationRequestFlow: 'tofu_locationRequestFlow',
  TofuTodosOnboarding: 'tofu_todosOnboarding',
  TofuOnboardingExperimentQQH: 'tofu_onboardingExperimentQQH',
  GAMIFICATION_MODULE_BETA_TESTER: 'GAMIFICATION_MODULE_BETA_TESTER',
  CraftersSyncQueue: 'crafters_sync_queue',
  CraftersSyncBackground: 'crafters_sync_background',
  CrossSellIEMexico: 'CS_IE_mexico',
  B2BRetailersWebviewTracking: 'b2b_retailers_webview_tracking',
  CrossSellNewHome: 'cs_new_home',
  CrossSellShowStats: 'cs_show_stats',
  CrossSellSDUIHome: 'cs_SDUI_home',
  IENextjsWeb: 'ie_nexjs_web',
  CrossSellExploreOrder: 'cs_explore_order',
  AppBalanceDateChange: 'app_balance_date_change',
  AppDetailBalanceV2: 'app_detail_balance_v2',
  VirtualAssistantSuggestedFlag: 'virtual_assistant_suggested_flag',
  AppSorting: 'app_sorting',
  AppVariantsFeature: 'app_variants_feature',
  AppMultiImageFeature: 'app_multi_image_feature',
  AppPriceCalculatorFeature: 'app_price_calculator_feature',
} as const;

/** The two of them that ask a newcomer where the store is. */
export const SplitTofuEnum = {
  TOFU_ADDRESS_REQUEST_FLOW: SplitIOTreatmentNames.TofuAddressRequestFlow,
  TOFU_LOCATION_REQUEST_FLOW: SplitIOTreatmentNames.TofuLocationRequestFlow,
} as const;
