import {clearDataUserApiProvider} from '@/modules/core/http/tokenStorage';
import {queryClient} from '@/modules/core/query/queryClient';
import {crashLog} from '@/platform/crashLog';
import {engagement} from '@/platform/engagement';
import {identity} from '@/platform/identity';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {pushMessages} from '@/platform/pushMessages';
import {inTime} from '@/platform/shared/inTime';
import {webCookies} from '@/platform/webCookies';
import {registeredClears} from './onSessionEnd';

/** Over a dead line the push service never answers, and the next session could not be ended. */
const LONGEST_WAIT = 5000;

let running: Promise<void> | undefined;

export const isSessionEnding = () => running !== undefined;

/**
 * The one way out of a session: signs out and forgets all that the app knows about the user.
 * A step that fails holds up none of the others; the first failure is thrown at the end.
 */
export function endSession() {
  // Signing out makes others call this too, so it starts once `running` is set.
  running ??= Promise.resolve()
    .then(signOutAndForget)
    .finally(() => {
      running = undefined;
    });
  return running;
}

async function signOutAndForget() {
  // Signing out takes the signed-in screens away, so that none of them loads its data again.
  const signedOut = await Promise.allSettled([identity.signOut()]);

  const cleared = await Promise.allSettled([
    ...registeredClears().map(async (clear) => clear()),
    (async () => queryClient.clear())(),
    clearDataUserApiProvider(),
    keyValueStorage.clear(),
    webCookies.clearAll(),
    inTime(pushMessages.deleteToken(), LONGEST_WAIT),
    crashLog.forgetUser(),
  ]);
  engagement.changeUser(null);

  const failure = [...signedOut, ...cleared].find(({status}) => status === 'rejected');
  if (failure?.status === 'rejected') throw failure.reason;
}
