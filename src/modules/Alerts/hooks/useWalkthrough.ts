import {useEffect, useEffectEvent} from 'react';
import {useSession} from '@/modules/core/session/SessionContext';
import {useFirstTimeUses} from '@/modules/core/user/useFirstTimeUses';

/** Under these names the back end keeps that a user has seen the inbox's picture and its banner. */
const ALERTS_INBOX_WALKTHROUGH_SHOWED = 'alert_inbox_walkthrough_showed';
const INBOX_ALERTS_WALKTHROUGH_SHOWED = 'inbox_alerts_walkthrough_showed';

/** A hint that is due until the user has closed it once. */
function useHint(name: string) {
  const {user} = useSession();
  const {firstTimes, setFirstTimeUseRequest} = useFirstTimeUses();

  return {
    isDue: Boolean(firstTimes) && firstTimes?.[name] !== true,
    setSeen: () => void setFirstTimeUseRequest({userId: user.id, newFirstTimeUse: {[name]: true}}),
  };
}

/** The picture over the inbox. */
export function useWalkthrough() {
  const {isDue, setSeen} = useHint(ALERTS_INBOX_WALKTHROUGH_SHOWED);
  const {user} = useSession();
  const {fetchFirstTimeUses} = useFirstTimeUses();

  // Only some of the homes have asked for them before.
  const fetchHints = useEffectEvent(() => void fetchFirstTimeUses({userId: user.id}));
  useEffect(() => fetchHints(), []);

  return {showWalkthrough: isDue, setWalkthroughShowed: setSeen};
}

/** The banner above the alerts. */
export function useSkipInboxAlertsWalkthrough() {
  const {isDue, setSeen} = useHint(INBOX_ALERTS_WALKTHROUGH_SHOWED);
  return {showInboxAlertsWalkthrough: isDue, setInboxAlertsWalkthroughShowed: setSeen};
}
