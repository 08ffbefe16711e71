import {useSession} from '@/modules/core/session/SessionContext';
import {useFirstTimeUses} from '@/modules/core/user/useFirstTimeUses';

/** Under these names the back end keeps that a user has seen the inbox's picture and its banner. */
export const ALERTS_INBOX_WALKTHROUGH_SHOWED = 'alert_inbox_walkthrough_showed';
export const INBOX_ALERTS_WALKTHROUGH_SHOWED = 'inbox_alerts_walkthrough_showed';

/** A hint that is due until the user has closed it once. */
export function useHint(name: string) {
  const {user} = useSession();
  const {firstTimes, setFirstTimeUseRequest} = useFirstTimeUses();

  return {
    isDue: Boolean(firstTimes) && firstTimes?.[name] !== true,
    setSeen: () => void setFirstTimeUseRequest({userId: user.id, newFirstTimeUse: {[name]: true}}),
  };
}
