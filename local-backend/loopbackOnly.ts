import {createMiddleware} from 'hono/factory';
import {refuse} from './access';
import type {AppEnv} from './backend';

const LOOPBACK = ['localhost', '127.0.0.1', '::1', '[::1]'];

export const isLoopback = (host: string) => LOOPBACK.includes(host);

export const isLoopbackOrigin = (origin: string) => URL.canParse(origin) && isLoopback(new URL(origin).hostname);

/** What only the person at this machine may see or do, and no page from elsewhere in their browser. */
export const loopbackOnly = createMiddleware<AppEnv>(async (c, next) => {
  const origin = c.req.header('origin');
  if (!isLoopback(c.var.backend.settings.HOST) || (origin && !isLoopbackOrigin(origin))) {
    throw refuse(403, 'Only on the machine itself');
  }
  await next();
});
