import {useSession} from '@/modules/core/session/SessionContext';
import {useUpdateUser} from '@/modules/core/user/useUpdateUser';
import {eventStepComplete} from '@/modules/Onboarding/utils/onboardingEvents';
import {useSelectStore} from '@/modules/Stores/hooks/useSelectStore';

/** How long the new store stays closed while the owner's name is being saved. */
const LONGEST_WAIT_MS = 3000;

/** Saves who the owner is and lets them into their new store. */
export function useOpenFirstStore() {
  const {user} = useSession();
  const {updateUser} = useUpdateUser();
  const {setDefaultStore} = useSelectStore();

  return async ({storeId, userName}: {storeId: string; userName: string}) => {
    const saving = updateUser({userId: user.id, data: {firstName: userName.trim()}});
    // A name that can't be saved now is tried again while the store opens.
    await Promise.race([saving, new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT_MS))]);
    eventStepComplete();
    await setDefaultStore({storeId});
  };
}
