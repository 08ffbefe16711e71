import {createStore} from 'zustand';
import {onSessionEnd} from '@/modules/core/session/onSessionEnd';
import type {PushMessage} from '@/platform/pushMessages/types';

/** The latest push message that announces an alert. */
export const alertInboxFCMIncoming$ = createStore<{message: PushMessage | null}>(() => ({message: null}));

onSessionEnd(() => alertInboxFCMIncoming$.setState({message: null}));

/** Takes any push message. */
export function messageHandler(message: PushMessage) {
  if (message.data?.isAlert) alertInboxFCMIncoming$.setState({message});
}
