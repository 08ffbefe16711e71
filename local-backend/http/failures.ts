import {RESPONSE_ALREADY_SENT} from '@hono/node-server/utils/response';
import {createMiddleware} from 'hono/factory';
import type {ContentfulStatusCode} from 'hono/utils/http-status';
import {setTimeout as wait} from 'node:timers/promises';
import type {AppEnv} from '../backend';
import type {Failure} from '../services/switches';

/** A path is met by its beginning or, with "*" in it, as a whole; the name of the service may be left out. */
function matchesPath(wanted: string, path: string) {
  const candidates = [path, path.replace(/^\/[^/]+/, '')];
  if (!wanted.includes('*')) return candidates.some((candidate) => candidate.startsWith(wanted));
  const pattern = wanted.split('*').map((part) => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&'));
  return candidates.some((candidate) => new RegExp(`^${pattern.join('.*')}$`).test(candidate));
}

/** Makes requests fail as a tester asked. */
export const failOnDemand = createMiddleware<AppEnv>(async (c, next) => {
  const {switches} = c.var.backend;
  const {method, path} = c.req;
  const matches = (failure: Failure) =>
    (!failure.method || failure.method.toUpperCase() === method) && matchesPath(failure.path, path);
  const failure = path.startsWith('/control/') ? undefined : switches.failures.find(matches);
  if (!failure) return next();

  if (failure.times !== undefined && --failure.times <= 0) {
    switches.failures = switches.failures.filter((other) => other !== failure);
  }
  await wait(failure.delay ?? 0);
  if (failure.afterwards) await next();

  if (failure.status === 'drop') {
    c.env.outgoing?.destroy();
    c.res = RESPONSE_ALREADY_SENT;
  } else {
    c.res = c.json({message: 'This failure was asked for'}, failure.status as ContentfulStatusCode);
  }
});
