import {useQueryClient} from '@tanstack/react-query';
import type {FirstTimes} from '@/modules/core/session/Session';
import {useSession} from '@/modules/core/session/SessionContext';
import {useFirstTimeUses} from '@/modules/core/user/useFirstTimeUses';

/** Remembers that hints were closed. After a failure they only come back some day. */
export function useSetFirstTime() {
  const queryClient = useQueryClient();
  const {user} = useSession();
  const {saveFirstTimes} = useFirstTimeUses();

  const setFirstTimeFn = async (flags: FirstTimes) => {
    queryClient.setQueryData<FirstTimes>(['firstTime'], (known) => ({...known, ...flags}));
    try {
      await saveFirstTimes({userId: user.id, newFirstTimeUse: flags});
    } catch {
      // Asking again now would bring the hint back at once.
      return;
    }
    await queryClient.invalidateQueries({queryKey: ['firstTime']});
  };

  return {setFirstTimeFn};
}
