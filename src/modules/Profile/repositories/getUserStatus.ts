import {orchestrator} from '@/modules/core/http/apiClients';
import {numericEnum} from '@/modules/core/tables/numericEnum';

export const UserStatus = numericEnum({ACTIVE: 1, DELETED: 2, INACTIVE: 3, BLOCKED: 4, SUSPENDED: 5});

/** Somebody has pressed a button and waits for this. */
const LONGEST_WAIT = 5000;

/** What the back end makes of the account, or null when it doesn't say. */
export async function getUserStatus(userId: string) {
  try {
    const path = `/users/user-status/${userId}`;
    const {data} = await orchestrator.get<{id: number} | null>(path, {timeout: LONGEST_WAIT});
    return data || null;
  } catch {
    return null;
  }
}
