import {useToastStore, type ToastType} from '@/modules/core/toast/useToast';
import type {GlobalAlertOptions} from '../alert/AlertBanner';
import {describeResult} from '../drawers/results/describeResult';
import type {QuickPayoutResult} from '../services/types';
import {actions} from './actions';
import type {ActionName} from './viewLanguage';

const tell = (type: ToastType, {title, text}: {title: string; text?: string}) =>
  useToastStore.getState().showToast({type, title, description: text});

/** An answer that comes after the user has gone on says how it went, and leads nowhere. */
export const lateActions = {
  sendEvent: actions.sendEvent,
  openAlert: ({type = 'success', message = ''}: GlobalAlertOptions) =>
    tell(type === 'warning' ? 'warn' : type, {title: message}),
  openSuccessfulCreateDisbursement: (result: QuickPayoutResult) => tell('success', describeResult.payoutSent(result)),
  openErrorCreateDisbursement: () => tell('danger', describeResult.payoutFailed()),
  openSuccessfulRechargeModal: () => tell('success', describeResult.recharged()),
  openRechargeErrorModal: () => tell('danger', describeResult.rechargeFailed()),
} satisfies Partial<Record<ActionName, (args: never) => unknown>>;
