import type {StackNavigationProp} from '@react-navigation/stack';
import type {ReactNode} from 'react';
import type {EventArguments} from '@/modules/core/analytics/NewGlobalEvent';
import type {GlobalContextValue} from '@/modules/core/country/GlobalContext';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import type {GlobalAlertOptions} from '../alert/AlertBanner';
import type {WalletContextValue} from '../context/GlobalContext';
import {eventHandler, type EventsPlatform} from '../events';
import type {BagRecharge, QuickPayoutResult, ReportRange} from '../services/types';
import {supportCTA} from '../utils/support';
import {fetchForView} from './fetchForView';
import {openLink} from './openLink';
import type {ActionName} from './viewLanguage';

export interface Shared {
  global: GlobalContextValue;
  /** The app's, not the wallet's own. */
  navigation: StackNavigationProp<Screens>;
  selfGlobal: WalletContextValue;
}

/** Any screen of the app; its type stands for all of them. */
interface Target {
  stack: 'Wallet';
  screen?: string;
  replace?: boolean;
  args?: object;
}

interface DelayedAlert extends GlobalAlertOptions {
  delay?: number | null;
}

type Modals = WalletContextValue['sharedModals'];

const open =
  (name: keyof Modals) =>
  (_args: unknown, {selfGlobal}: Shared) =>
    void selfGlobal.sharedModals[name].open();

const close =
  (name: keyof Modals) =>
  (_args: unknown, {selfGlobal}: Shared) =>
    selfGlobal.sharedModals[name].close();

/** What the controls of a view can do. */
export const actions = {
  navigate({stack, screen, replace, args}: Target, {navigation}: Shared) {
    const params = {screen, ...args} as Screens['Wallet'];
    if (replace) navigation.replace(stack, params);
    else navigation.navigate(stack, params);
  },
  sendEvent: ({types = [], name, args}: {types?: EventsPlatform[]; name: string; args?: EventArguments}) =>
    eventHandler(types, name, args),
  openLink,
  openActivationDrawer: open('posActivationDrawer'),
  closeActivationDrawer: close('posActivationDrawer'),
  openCreditApplicationDrawer: open('creditApplicationDrawer'),
  openDisbursementOnDemandDrawer: open('disbursementOnDemandDrawer'),
  openRechargeBagActivation: open('rechargeBagActivation'),
  openSupportCTA: (_args: unknown, {global}: Shared) => supportCTA(global.country.support),
  openSendReportEmailDrawer: (range: ReportRange, {selfGlobal}: Shared) =>
    void selfGlobal.sharedModals.sendReportEmailDrawer.open({range}),
  openSuccessfulCreateDisbursement: (result: QuickPayoutResult, {selfGlobal}: Shared) =>
    void selfGlobal.sharedModals.successfulCreateDisbursement.open(result),
  openErrorCreateDisbursement: (result: QuickPayoutResult, {selfGlobal}: Shared) =>
    void selfGlobal.sharedModals.errorCreateDisbursement.open(result),
  fetch: fetchForView,
  openDrawer: ({content}: {content?: ReactNode}, {selfGlobal}: Shared) =>
    void selfGlobal.sharedModals.globalDrawer.open({content}),
  openAlert({delay, ...options}: DelayedAlert, {selfGlobal}: Shared) {
    const show = () => void selfGlobal.sharedModals.globalAlert.open(options);
    if (typeof delay === 'number') setTimeout(show, delay);
    else show();
  },
  closeDrawer: close('globalDrawer'),
  openRechargeErrorModal: (recharge: Partial<BagRecharge>, {selfGlobal}: Shared) =>
    void selfGlobal.sharedModals.rechargeErrorModal.open(recharge),
  openSuccessfulRechargeModal: (recharge: BagRecharge, {selfGlobal}: Shared) =>
    void selfGlobal.sharedModals.successfulRechargeModal.open(recharge),
  closeRechargeErrorModal: close('rechargeErrorModal'),
  closeSuccessfulRechargeModal: close('successfulRechargeModal'),
  goBack: (_args: unknown, {navigation}: Shared) => navigation.goBack(),
  openGamificationDrawer: (_args: unknown, {navigation}: Shared) => navigation.navigate('GAMIFICATION'),
} satisfies Record<ActionName, (args: never, shared: Shared) => unknown>;
