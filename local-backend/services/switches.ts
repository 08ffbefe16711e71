export interface Failure {
  method?: string;
  path: string;
  status: number | 'drop';
  delay?: number;
  times?: number;
  /** The request is carried out and only its answer replaced, as when a connection breaks too late. */
  afterwards?: boolean;
}

/** "on", "off" or a variant, by the name of the flag. */
type Flags = Record<string, string>;

const firstFlags: Flags = {
  app_verify_permissions: 'on',
  app_variants_feature: 'on',
  app_sorting: 'on',
  app_price_calculator_feature: 'on',
  app_detail_balance_v2: 'on',
  virtual_assistant_suggested_flag: 'on',
  new_onboarding: 'on',
  app_features_onboarding: 'on',
  WALLET_DISBURSEMENT_ON_DEMAND: 'on',
  WALLET_SHOW_EDIT_BANK_INFO: 'on',
  WALLET_SHOW_NEW_POS_ACTIVATION_FLOW: 'on',
  wallet_report_banner: 'on',
  wallet_show_credit_quick_access_btn: 'on',
  wallet_show_moneyflow_banner: 'on',
};

/** What a tester can change from outside while the back end runs. */
export function createSwitches() {
  const initial = () => ({
    remoteConfig: {} as Record<string, string>,
    flags: {...firstFlags},
    /** Those of single people or stores, by their ids. */
    personalFlags: {} as Record<string, Flags>,
    ipCountry: {country_code: 'CO', country_name: 'Colombia'},
    failures: [] as Failure[],
    /** Who is asked for an opinion the next time, by user id. */
    dueSurveys: new Set<string>(),
    /** Views of the wallet that a tester wrote by hand. */
    views: {} as Record<string, unknown>,
  });
  const switches = {...initial(), restore: () => Object.assign(switches, initial())};
  return switches;
}

export type Switches = ReturnType<typeof createSwitches>;
