import {Hono} from 'hono';
import {z} from 'zod';
import {alertTypes, sendAlert} from '../alerts/writeAlerts';
import type {AppEnv, Backend} from '../backend';
import {loopbackOnly} from '../http/loopbackOnly';
import {refuse} from '../http/refuse';
import {readBody} from '../http/requests';
import {outboxPage} from '../pages/outboxPage';

const failureSchema = z.object({
  method: z.string().optional(),
  path: z.string().min(1),
  status: z.union([z.literal('drop'), z.number().int().min(400).max(599)]),
  delay: z.number().min(0).optional(),
  times: z.number().int().min(1).optional(),
  afterwards: z.boolean().optional(),
});

const flagSchema = z.union([
  z.string().transform((treatment) => ({treatment, key: undefined})),
  // The key is the id of the one person or store that gets it.
  z.object({treatment: z.string(), key: z.string().optional()}),
]);

const pushSchema = z.object({
  /** The device; without it every device gets the message. */
  token: z.string().optional(),
  notification: z.object({title: z.string().optional(), body: z.string().optional()}).optional(),
  data: z.record(z.string(), z.string()).optional(),
});

const ipCountrySchema = z.object({country_code: z.string().length(2), country_name: z.string().optional()});

/** As it is typed at the sign-in, with or without the country's code. */
const phone = z.string().min(7);

const suspensionSchema = z.object({phone, suspended: z.boolean().default(true)});

const alertSchema = z.object({alertTypeId: z.literal(alertTypes), storeId: z.string().optional()});

const ACTIVE = 1;
const SUSPENDED = 5;

function findUserIds({db}: Backend, phone: string) {
  const users = db.all<{id: string}>("SELECT id FROM users WHERE phone LIKE '%' || :phone", {phone});
  if (users.length === 0) throw refuse(404, 'Nobody has this phone');
  return users.map(({id}) => id);
}

const countryNames = new Intl.DisplayNames('en', {type: 'region'});

/** What testers and demonstrations change and read from outside. */
export const controlRoutes = new Hono<AppEnv>()
  .use('/control/*', loopbackOnly)
  .use('/outbox', loopbackOnly)
  .use('/outbox.json', loopbackOnly)

  .get('/outbox', (c) => c.html(outboxPage(c.var.backend.outbox.list())))
  .get('/outbox.json', (c) => c.json(c.var.backend.outbox.list()))

  .post('/control/reset', (c) => {
    c.var.backend.reset();
    return c.json({});
  })

  .post('/control/fail', async (c) => {
    const failure = await readBody(c, failureSchema);
    c.var.backend.switches.failures.unshift(failure);
    return c.json({});
  })
  .delete('/control/fail', (c) => {
    c.var.backend.switches.failures = [];
    return c.json({});
  })

  .post('/control/remote-config', async (c) => {
    const values = await readBody(c, z.record(z.string(), z.unknown()));
    for (const [name, value] of Object.entries(values)) {
      c.var.backend.switches.remoteConfig[name] = typeof value === 'string' ? value : JSON.stringify(value);
    }
    return c.json({});
  })

  .post('/control/flags', async (c) => {
    const {switches} = c.var.backend;
    for (const [name, {treatment, key}] of Object.entries(await readBody(c, z.record(z.string(), flagSchema)))) {
      if (key) (switches.personalFlags[key] ??= {})[name] = treatment;
      else switches.flags[name] = treatment;
    }
    return c.json({});
  })

  .post('/control/ip-country', async (c) => {
    const {country_code, country_name} = await readBody(c, ipCountrySchema);
    const name = country_name ?? countryNames.of(country_code) ?? country_code;
    c.var.backend.switches.ipCountry = {country_code, country_name: name};
    return c.json({});
  })

  .post('/control/suspend', async (c) => {
    const {phone, suspended} = await readBody(c, suspensionSchema);
    for (const id of findUserIds(c.var.backend, phone)) {
      c.var.backend.db.update('users', id, {statusId: suspended ? SUSPENDED : ACTIVE});
    }
    return c.json({});
  })

  .post('/control/survey', async (c) => {
    const {phone: asked} = await readBody(c, z.object({phone}));
    for (const id of findUserIds(c.var.backend, asked)) c.var.backend.switches.dueSurveys.add(id);
    return c.json({});
  })

  .post('/control/alert', async (c) => {
    const {db, push} = c.var.backend;
    const {alertTypeId, storeId} = await readBody(c, alertSchema);
    // The demo's own owner opened the oldest store.
    const store = db.get<{id: string}>(
      `SELECT id FROM stores WHERE deletedAt IS NULL AND (:storeId IS NULL OR id = :storeId) ORDER BY createdAt, rowid`,
      {storeId},
    );
    if (!store) throw refuse(404, 'There is no such store');
    sendAlert(db, push, store.id, alertTypeId);
    return c.json({});
  })

  .post('/control/push', async (c) => {
    const {push} = c.var.backend;
    const {token, ...message} = await readBody(c, pushSchema);
    for (const device of token ? [token] : push.tokens()) push.send(device, message);
    return c.json({});
  });
