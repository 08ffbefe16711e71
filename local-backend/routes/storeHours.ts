import {Hono} from 'hono';
import {randomUUID} from 'node:crypto';
import {z} from 'zod';
import type {AppEnv} from '../backend';
import type {Database} from '../data/database';
import {getMember, refuse} from '../http/access';
import {mergeChanges, wasSchema} from '../http/mergeChanges';
import {readBody} from '../http/requests';

const WEEK = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY'] as const;

const time = z.string().regex(/^([01]\d|2[0-3]):[0-5]\d:[0-5]\d$/);

const daySchema = z.object({
  dayOfWeek: z.enum(WEEK),
  slots: z.array(z.object({openTime: time, closeTime: time})),
  was: wasSchema,
});

type Day = Omit<z.output<typeof daySchema>, 'was'> & {id?: string};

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

export const storeHourRoutes = new Hono<AppEnv>()
  .get('/core/stores/:storeId/hours', (c) => {
    const {storeId} = getMember(c, c.req.param('storeId'));
    return c.json(listOpeningHours(c.var.backend.db, storeId));
  })

  .post('/core/stores/:storeId/hours', async (c) => {
    const {db} = c.var.backend;
    const {was, ...day} = await readBody(c, daySchema);
    const {storeId} = getMember(c, c.req.param('storeId'), 'SHOW_BUSINESS_INFO');
    const stored = listOpeningHours(db, storeId).find(({dayOfWeek}) => dayOfWeek === day.dayOfWeek)!;
    const {slots} = mergeChanges(stored, day, was);
    // Another phone may have stored the day since this one looked.
    if (stored.id) db.update('storeHours', stored.id, {slots});
    else db.insert('storeHours', {id: randomUUID(), storeId, dayOfWeek: day.dayOfWeek, slots: slots ?? []});
    return c.json({}, 201);
  })

  .put('/core/stores/:storeId/hours/:dayId', async (c) => {
    const {db} = c.var.backend;
    const {was, ...day} = await readBody(c, daySchema);
    const {storeId} = getMember(c, c.req.param('storeId'), 'SHOW_BUSINESS_INFO');
    const stored = listOpeningHours(db, storeId).find(({id}) => id === c.req.param('dayId'));
    if (!stored) throw refuse(404, 'There is no such day');
    db.update('storeHours', c.req.param('dayId'), {slots: mergeChanges(stored, day, was).slots});
    return c.json({});
  });
