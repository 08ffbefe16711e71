import {Hono} from 'hono';
import {createMiddleware} from 'hono/factory';
import {z} from 'zod';
import type {AppEnv} from '../backend';
import type {Database} from '../data/database';
import {getAccount, type AppContext} from './access';
import {refuse} from './refuse';
import {readBody} from './requests';

const WEEK = 7 * 24 * 60 * 60_000;

interface Answer {
  request: string | null;
  status: number;
  contentType: string | null;
  body: ArrayBuffer;
}

interface Write {
  uid: string;
  key: string;
}

const findAnswer = (db: Database, {uid, key}: Write) =>
  db.get<Answer>('SELECT * FROM answeredWrites WHERE uid = :uid AND key = :key', {uid, key});

function remember(db: Database, answer: Write & {request?: string; status: number; contentType: string; body: Buffer}) {
  db.run('DELETE FROM answeredWrites WHERE answeredAt < :oldest', {oldest: Date.now() - WEEK});
  db.insert('answeredWrites', {...answer, answeredAt: Date.now()});
}

const IDS = /[\da-f]{8}(?:-[\da-f]{4}){3}-[\da-f]{12}/g;

/**
 * What a key stands for: the path, and the stores that are named, be it by a sale of theirs. The rest may be another at
 * the next try.
 */
function describeRequest(c: AppContext, body: ArrayBuffer) {
  const {method, path, url} = c.req;
  const text = [url, c.var.ticket?.storeId, Buffer.from(body).toString('latin1')].join(' ');
  const stores = c.var.backend.db.all<{id: string}>(
    `WITH named AS (SELECT value FROM json_each(:ids))
     SELECT id FROM stores WHERE id IN named UNION SELECT storeId FROM transactions WHERE id IN named ORDER BY id`,
    {ids: text.match(IDS) ?? []},
  );
  return [method, path, ...stores.map(({id}) => id)].join(' ');
}

/**
 * Carries a write out once, however often it is sent. Write and answer are stored together or not at all, and a
 * refusal leaves nothing behind: the next try may bring a fresh token.
 */
export const writeOnce = createMiddleware<AppEnv>(async (c, next) => {
  if (['GET', 'HEAD', 'OPTIONS'].includes(c.req.method)) return next();

  const {db} = c.var.backend;
  const uid = c.var.account?.uid;
  const key = c.req.header('idempotency-key');
  const write = uid && key ? {uid, key} : undefined;

  // A body that comes in slowly must not hold up the writes of others. Whoever reads it meets its errors.
  const sent = await c.req.arrayBuffer().catch(() => new ArrayBuffer());
  await db.write(
    async () => {
      if (!write) return next();
      const request = describeRequest(c, sent);
      const earlier = findAnswer(db, write);
      if (earlier) {
        c.res = replay(earlier, request);
        return;
      }
      await next();
      if (!c.res.ok) return;
      const {status, headers} = c.res;
      const body = Buffer.from(await c.res.clone().arrayBuffer());
      remember(db, {...write, request, status, contentType: headers.get('content-type') ?? '', body});
    },
    () => c.res.ok,
  );
});

function replay({request, status, contentType, body}: Answer, repeated: string) {
  if (request === null) throw refuse(409, 'The app no longer wants this write', 'WRITE_CLOSED');
  // Before an update only the path may have been remembered.
  if (!`${repeated} `.startsWith(`${request} `)) throw refuse(409, 'Another write has this key', 'KEY_TAKEN');
  return new Response(body.byteLength > 0 ? body : null, {
    status,
    headers: contentType ? {'Content-Type': contentType} : {},
  });
}

/** Tells what became of a write, and sees to it that nothing becomes of it later. */
export const closingRoutes = new Hono<AppEnv>().post('/core/v1/writes/close', async (c) => {
  const {db} = c.var.backend;
  const {key} = await readBody(c, z.object({key: z.string().min(1)}));
  const write = {uid: getAccount(c).uid, key};
  const earlier = findAnswer(db, write);
  if (!earlier) remember(db, {...write, status: 409, contentType: '', body: Buffer.alloc(0)});
  if (!earlier?.request) return c.json({stored: false});
  const isJson = earlier.contentType?.includes('json');
  return c.json({stored: true, answer: isJson ? JSON.parse(Buffer.from(earlier.body).toString()) : null});
});
