import type {Database} from '../data/database';
import type {User} from '../http/access';

export const readFirstTimes = ({firstTimes}: User) => JSON.parse(firstTimes) as Record<string, unknown>;

/** Remembers what somebody has seen, beside what they saw before. */
export function addFirstTimes(db: Database, user: User, props: Record<string, unknown>) {
  const firstTimes = {...readFirstTimes(user), ...props};
  db.update('users', user.id, {firstTimes});
  return firstTimes;
}
