import type {Database} from '../data/database';

export const WEEK = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY'] as const;

interface Day {
  id?: string;
  dayOfWeek: (typeof WEEK)[number];
  slots: {openTime: string; closeTime: string}[];
}

/** Always the whole week: the app adds no days of its own. */
export function listOpeningHours(db: Database, storeId: string): Day[] {
  const stored = db.all<{id: string; dayOfWeek: string; slots: string}>(
    'SELECT id, dayOfWeek, slots FROM storeHours WHERE storeId = :storeId',
    {storeId},
  );
  return WEEK.map((dayOfWeek) => {
    const day = stored.find((other) => other.dayOfWeek === dayOfWeek);
    return {id: day?.id, dayOfWeek, slots: JSON.parse(day?.slots ?? '[]')};
  });
}
