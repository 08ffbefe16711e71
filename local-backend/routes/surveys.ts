import {Hono} from 'hono';
import {randomUUID} from 'node:crypto';
import {z} from 'zod';
import type {AppEnv} from '../backend';
import {getMember, getUser} from '../http/access';
import {refuse} from '../http/refuse';
import {readBody} from '../http/requests';

const QUARTER = 90 * 24 * 60 * 60_000;

const answerSchema = z.object({
  npsId: z.string(),
  qualification: z.string().regex(/^[1-5]$/),
  commentData: z.string().max(300).default(''),
});

/** Asks people once a quarter how they like the app. */
export const surveyRoutes = new Hono<AppEnv>()
  .post('/orchestrator/help/nps/post-nps', async (c) => {
    const {db, switches} = c.var.backend;
    const {userId, storeId} = await readBody(c, z.object({userId: z.string(), storeId: z.string()}));
    getUser(c, userId);
    getMember(c, storeId);
    const {lastAsked} = db.get<{lastAsked: number}>(
      `SELECT max(users.createdAt, coalesce((SELECT max(createdAt) FROM surveys WHERE userId = users.id), 0)) AS lastAsked
       FROM users WHERE id = :userId`,
      {userId},
    )!;
    if (!switches.dueSurveys.delete(userId) && Date.now() - lastAsked < QUARTER) return c.json({});

    const npsId = randomUUID();
    db.insert('surveys', {id: npsId, userId, storeId, createdAt: Date.now()});
    return c.json({npsId});
  })

  .post('/orchestrator/help/nps/update-nps', async (c) => {
    const {db} = c.var.backend;
    const {npsId, qualification, commentData} = await readBody(c, answerSchema);
    const survey = db.get('SELECT id FROM surveys WHERE id = :npsId AND userId = :userId', {
      npsId,
      userId: getUser(c).id,
    });
    if (!survey) throw refuse(404, 'There is no such survey');
    db.update('surveys', npsId, {qualification: Number(qualification), comment: commentData});
    return c.json({});
  });
