import {createStore} from 'zustand';
import {onSessionEnd} from '@/modules/core/session/onSessionEnd';
import type {PushMessage} from '@/platform/pushMessages/types';

/** The latest push message that announces an alert. */
export const alertInboxFCMIncoming$ = createStore<{message: PushMessage | null}>(() => ({message: null}));

onSessionEnd(() => alertInboxFCMIncoming$.setState({message: null}));

export const AlertsInbox = {
  isValidHandler: (message?: PushMessage) => Boolean(message?.data?.isAlert),
  handler: (message: PushMessage) => alertInboxFCMIncoming$.setState({message}),
};

/** Takes any push message. */
export function messageHandler(message: PushMessage) {
  if (AlertsInbox.isValidHandler(message)) AlertsInbox.handler(message);
}
