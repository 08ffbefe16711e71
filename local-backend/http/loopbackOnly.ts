import {createMiddleware} from 'hono/factory';
import type {AppEnv} from '../backend';
import {refuse} from './refuse';

const LOOPBACK = ['localhost', '127.0.0.1', '::1', '[::1]', '::ffff:127.0.0.1'];

const isLoopback = (host: string) => LOOPBACK.includes(host);

export const isLoopbackOrigin = (origin: string) => URL.canParse(origin) && isLoopback(new URL(origin).hostname);

/**
 * What only the person at this machine may see or do, and no page from elsewhere in their browser. Such a page may
 * have pointed its own name to this machine, which the asked address gives away.
 */
export const loopbackOnly = createMiddleware<AppEnv>(async (c, next) => {
  const origin = c.req.header('origin');
  const isFromHere = isLoopbackOrigin(c.req.url) && (!origin || isLoopbackOrigin(origin));
  const socket = c.env.incoming?.socket;
  const isAskedHere = !socket || isLoopback(socket.remoteAddress ?? '');
  if (!isAskedHere || !isFromHere) throw refuse(403, 'Only on the machine itself');
  await next();
});
