import {ApiOrchestratorProvider} from './apiProviders';
import {reportError} from './reportError';
import type {WalletFirstTimes} from './types';

/** Gives false when the flags can't be had, and nothing while there are none. */
export async function getFirstTimes(userId: string) {
  try {
    const path = `users/props/firstTimes/${encodeURIComponent(userId)}`;
    const {data} = await ApiOrchestratorProvider.getInstance().get<WalletFirstTimes | null>(path);
    return data || undefined;
  } catch (error) {
    reportError(error);
    return false;
  }
}

/** Gives what is stored then, or false after a failure. */
export async function setFirstTimes({props, user_id: userId}: {props: WalletFirstTimes; user_id: string}) {
  try {
    const orchestrator = ApiOrchestratorProvider.getInstance();
    const {data} = await orchestrator.post<WalletFirstTimes | null>('users/props/firstTimes', {props, userId});
    return data || undefined;
  } catch (error) {
    reportError(error);
    return false;
  }
}
