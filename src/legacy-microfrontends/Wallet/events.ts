/*
 * Routes the wallet's analytics events to NewGlobalEvent, which takes a separate list of entries
 * per service. eventHandler looks each platform up in the send table and wraps name and arguments
 * in a one-entry list, while homeLoad fills three lists in a single call. The type of send makes
 * the compiler demand a sender for each platform in EventsPlatform, so a new platform needs an
 * entry in both.
 */
import {NewGlobalEvent, type EventArguments, type EventEntry} from '@/modules/core/analytics/NewGlobalEvent';

/**
 * The values are what gets sent, and their spelling can't be derived from the keys: one starts
 * with a capital W and "home-page-loaded" has hyphens.
 */
export const EVENT_NAME = {
  WALLET_ONBOARDING_FINISHED: 'wallet_onboarding_finished',
  WALLET_HOME_HELP_STARTED: 'wallet_home_help_started',
  WALLET_PAYOUTS_HISTORY: 'wallet_payouts_history',
  WALLET_DEPOSITS_HELP_STARTED: 'wallet_deposits_help_started',
  WALLET_TRX_DETAIL_STARTED: 'wallet_trx_detail_started',
  WALLET_DEPOSITS_DETAILS_HELP_STARTED: 'wallet_deposits_details_help_started',
  WALLET_MPOS_ACQUISITION_STARTED: 'wallet_mpos_acquisition_started',
  WALLET_DELIVERY_ACQUISITION_STARTED: 'wallet_delivery_acquisition_started',
  WALLET_MONEYFLOW_STARTED: 'wallet_moneyflow_started',
  WALLET_DEPOSIT_DETAIL_STARTED: 'wallet_deposit_detail_started',
  WALLET_MORE_OPTIONS_SELECTED: 'Wallet_more_options_selected',
  GAMIFICATION_WALLET_ENTERED: 'gamification_wallet_entered',
  WALLET_MONEYFLOW_EXTRAINCOME_STARTED: 'wallet_moneyflow_extraincome_started',
  WALLET_MONEYFLOW_FINISHED: 'wallet_moneyflow_finished',
  HOME_PAGE_LOADED: 'home-page-loaded',
  WALLET_MONEYFLOW_REDIRECTION_STARTED: 'wallet_moneyflow_redirection_started',
  WALLET_MPOS_ACQUISITION_REDIRECTION_STARTED: 'wallet_mpos_acquisition_redirection_started',
  WALLET_BANK_INFO_INITIATED: 'wallet_bank_info_initiated',
  WALLET_BANK_INFO_COMPLETED: 'wallet_bank_info_completed',
  WALLET_POS_INFO_SELECTED: 'wallet_pos_info_selected',
  WALELT_BANKINFO_SELECTED: 'wallet_bankinfo_selected',
  WALLET_CREDIT_SELECTED: 'wallet_credit_selected',
  WALLET_CREDIT_ACQUISITION_STARTED: 'wallet_credit_acquisition_started',
  WALLET_PAYOUT_REPORT_SELECTED: 'wallet_payout_report_selected',
  WALLET_PAYOUT_REPORT_DOWNLOAD_STARTED: 'wallet_payout_report_download_started',
  WALLET_PAYOUT_REPORT_DOWNLOAD_FINISHED: 'wallet_payout_report_download_finished',
  DISBURSEMENT_ON_DEMAND_SELECTED: 'disbursement_on_demand_selected',
  DISBURSEMENT_ON_DEMAND_CONFIRMED: 'disbursement_on_demand_confirmed',
} as const;

const {HOME_PAGE_LOADED} = EVENT_NAME;

/** What "fb" and "analytics" call by a name of their own, beside all other names. */
export const EVENTS_CONSTANTS = {FB: {HOME_PAGE_LOADED}, EVENT_NAME, ANALYTICS: {HOME_PAGE_LOADED}};

/**
 * Value and type share one name, so a single import serves both. The type is the union of the
 * values, such as "braze", not of the keys.
 */
export const EventsPlatform = {
  AMPLITUDE: 'amplitude',
  BRAZE: 'braze',
  FACEBOOK: 'fb',
  ANALYTICS: 'analytics',
} as const;
export type EventsPlatform = (typeof EventsPlatform)[keyof typeof EventsPlatform];

/** No service takes the events of "fb"; the back end may name it all the same. */
const send: Record<EventsPlatform, (entries: EventEntry[]) => void> = {
  amplitude: (AmplitudeEvents) => NewGlobalEvent({AmplitudeEvents}),
  braze: (BrazeEvents) => NewGlobalEvent({BrazeEvents}),
  fb: () => {},
  analytics: (AnalyticsEvents) => NewGlobalEvent({AnalyticsEvents}),
};

/** Unknown platforms, as a view of the back end may name, are passed over. */
export function eventHandler(platforms: EventsPlatform[], eventName: string, args?: EventArguments) {
  for (const platform of platforms) {
    // Object.hasOwn ignores inherited members. A plain lookup of "constructor" would find a
    // function on the prototype and call it.
    if (Object.hasOwn(send, platform)) send[platform]([{eventName, args}]);
  }
}

const HOME = {
  homeLoad(args?: EventArguments) {
    // The three lists below are one and the same array, so a change made through one would show in
    // the others.
    const entries = [{eventName: HOME_PAGE_LOADED, args}];
    NewGlobalEvent({BrazeEvents: entries, AmplitudeEvents: entries, AnalyticsEvents: entries});
  },
};

/** All of it, for the app around the wallet. */
export const EVENTS = {HOME, eventHandler, EVENTS_CONSTANTS};
