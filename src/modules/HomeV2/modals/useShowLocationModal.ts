/*
 * Tells from one entry of the user's first-time uses whether the location question is still open,
 * and offers the call that marks it as done.
 */
import {useFirstTimeUses} from '@/modules/core/user/useFirstTimeUses';
import {useLatestFirstTimes} from '@/modules/core/user/useLatestFirstTimes';

const NEW_HOME_MODAL_LOCATION = 'NEW_HOME_MODAL_LOCATION';

/** Whether the user has yet to be asked where the store is. */
export function useShowLocationModal() {
  const {firstTimes, setFirstTimeUseRequest} = useFirstTimeUses();
  const {isFetched} = useLatestFirstTimes();

  // `showLocation` stays false while `firstTimes` is undefined, so the question doesn't come up
  // before the entries are known.
  return {
    showLocation: firstTimes !== undefined && !firstTimes[NEW_HOME_MODAL_LOCATION],
    loading: !isFetched,
    setLocationShowed: (userId: string) =>
      setFirstTimeUseRequest({userId, newFirstTimeUse: {[NEW_HOME_MODAL_LOCATION]: true}}),
  };
}
