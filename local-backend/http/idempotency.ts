import {Hono} from 'hono';
import {createMiddleware} from 'hono/factory';
import {z} from 'zod';
import type {AppEnv} from '../backend';
import type {Database} from '../data/database';
import {getAccount, refuse} from './access';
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

/**
 * Carries a write out once, however often it is sent. Write and answer are stored together or not at all, and a
 * refusal leaves nothing behind: the next try may bring a fresh token.
 */
export const writeOnce = createMiddleware<AppEnv>(async (c, next) => {
  const {method, path} = c.req;
  if (['GET', 'HEAD', 'OPTIONS'].includes(method)) return next();

  const {db} = c.var.backend;
  const uid = c.var.account?.uid;
  const key = c.req.header('idempotency-key');
  const write = uid && key ? {uid, key} : undefined;
  const request = `${method} ${path}`;

  // A body that comes in slowly must not hold up the writes of others. Whoever reads it meets its errors.
  await c.req.arrayBuffer().catch(() => {});
  await db.write(
    async () => {
      const earlier = write && findAnswer(db, write);
      if (earlier) {
        c.res = replay(earlier, request);
        return;
      }
      await next();
      if (!write || !c.res.ok) return;
      const {status, headers} = c.res;
      const body = Buffer.from(await c.res.clone().arrayBuffer());
      remember(db, {...write, request, status, contentType: headers.get('content-type') ?? '', body});
    },
    () => c.res.ok,
  );
});

function replay({request, status, contentType, body}: Answer, repeated: string) {
  if (request === null) throw refuse(409, 'The app no longer wants this write', 'WRITE_CLOSED');
  if (request !== repeated) throw refuse(409, 'Another write has this key', 'KEY_TAKEN');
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
