import {useQueryClient} from '@tanstack/react-query';
import type {FirstTimes} from '@/modules/core/session/Session';
import {useSession} from '@/modules/core/session/SessionContext';
import {useFirstTimeUses} from '@/modules/core/user/useFirstTimeUses';

/** Remembers that hints were closed. After a failure they only come back some day. */
export function useSetFirstTime() {
  const queryClient = useQueryClient();
  const {user} = useSession();
  const {setFirstTimeUseRequest} = useFirstTimeUses();

  const setFirstTimeFn = async (flags: FirstTimes) => {
    queryClient.setQueryData<FirstTimes>(['firstTime'], (known) => ({...known, ...flags}));
    await setFirstTimeUseRequest({userId: user.id, newFirstTimeUse: flags});
    await queryClient.invalidateQueries({queryKey: ['firstTime']});
  };

  return {setFirstTimeFn};
}
