import {Hono} from 'hono';
import {randomUUID} from 'node:crypto';
import {z} from 'zod';
import type {AppEnv} from '../backend';
import {listOpeningHours, WEEK} from '../books/openingHours';
import {getMember} from '../http/access';
import {mergeChanges, wasSchema} from '../http/mergeChanges';
import {refuse} from '../http/refuse';
import {readBody} from '../http/requests';

const time = z.string().regex(/^([01]\d|2[0-3]):[0-5]\d:[0-5]\d$/);

const daySchema = z.object({
  dayOfWeek: z.enum(WEEK),
  slots: z.array(z.object({openTime: time, closeTime: time})),
  was: wasSchema,
});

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
