import {createMiddleware} from 'hono/factory';
import type {AppEnv} from './backend';

const WEEK = 7 * 24 * 60 * 60_000;

interface Answer {
  status: number;
  contentType: string | null;
  body: string;
}

const running = new Map<string, Promise<void>>();

/**
 * Carries a write out once, however often it is sent. Only successes are kept: after a refusal
 * nothing was written, and the next try may bring a fresh token.
 */
export const writeOnce = createMiddleware<AppEnv>(async (c, next) => {
  const {method, path} = c.req;
  const sentKey = c.req.header('idempotency-key');
  if (!sentKey || method === 'GET') return next();

  const {db} = c.var.backend;
  const key = [c.var.account?.uid, method, path, sentKey].join(' ');
  const replay = ({status, contentType, body}: Answer) =>
    new Response(body || null, {status, headers: contentType ? {'Content-Type': contentType} : {}});

  // One that was waiting when the first try failed has to wait for whoever goes next.
  while (running.has(key)) await running.get(key);
  const earlier = db.get<Answer>('SELECT * FROM answeredWrites WHERE key = :key', {key});
  if (earlier) return replay(earlier);

  let finish = () => {};
  running.set(key, new Promise((resolve) => (finish = resolve)));
  try {
    await next();
    if (!c.res.ok) return;
    const answer = {
      status: c.res.status,
      contentType: c.res.headers.get('content-type'),
      body: await c.res.clone().text(),
    };
    db.run('DELETE FROM answeredWrites WHERE answeredAt < :oldest', {oldest: Date.now() - WEEK});
    db.insert('answeredWrites', {key, ...answer, answeredAt: Date.now()});
  } finally {
    running.delete(key);
    finish();
  }
});
