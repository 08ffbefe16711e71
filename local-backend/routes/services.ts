import {Hono} from 'hono';
import {streamSSE} from 'hono/streaming';
import {randomUUID} from 'node:crypto';
import {z} from 'zod';
import type {AppEnv} from '../backend';
import {listPaymentMethods} from '../books/paymentMethods';
import {getPermissionSections, grantableRoles} from '../books/rolePermissions';
import {isRestaurant} from '../books/storeTypes';
import {getMember, type AppContext} from '../http/access';
import {refuse} from '../http/refuse';
import {readBody, readJson, readQuery} from '../http/requests';

const eventSchema = z.looseObject({
  name: z.string(),
  parameters: z.unknown().optional(),
});

const productEventsSchema = z.object({
  events: z.array(z.looseObject({event_type: z.string(), event_properties: z.unknown().optional()})),
});

const paperSchema = z.object({
  to: z.string(),
  lines: z.array(z.object({text: z.string(), isCentered: z.boolean(), isBold: z.boolean(), isTall: z.boolean()})),
});

const crashSchema = z.looseObject({
  message: z.string().nullish(),
  exception: z.object({values: z.array(z.object({value: z.string().nullish()})).nullish()}).nullish(),
});

/** The outside services and tables that belong to no record of a store. */
export const serviceRoutes = new Hono<AppEnv>()
  .get('/remote-config', (c) => {
    const {switches, settings} = c.var.backend;
    // A value may be set under its plain name; the app asks for the one of its environment.
    const withEnvironment = Object.entries(switches.remoteConfig).flatMap(([name, value]) => [
      [name, value],
      [`${name}_${settings.ENVIRONMENT}`, value],
    ]);
    return c.json({...Object.fromEntries(withEnvironment), ...switches.remoteConfig});
  })

  .get('/flags', (c) => {
    const {flags, personalFlags} = c.var.backend.switches;
    return c.json({...flags, ...personalFlags[c.req.query('key') ?? '']});
  })

  .get('/ip-lookup/json', (c) => c.json(c.var.backend.switches.ipCountry))
  .get('/ip-lookup/json/', (c) => c.json(c.var.backend.switches.ipCountry))

  .post('/attestation', (c) => c.json({token: randomUUID()}))

  .post('/collector/product-analytics', async (c) => {
    const {events} = await readBody(c, productEventsSchema);
    for (const {event_type: name, event_properties: data} of events) {
      reportEvent(c, 'product-analytics', name, data);
    }
    return c.json({code: 200});
  })

  // The browser's stand-in for a receipt printer.
  .post('/collector/printer', async (c) => {
    const {to, lines} = await readBody(c, paperSchema);
    const text = lines
      .map((line) => line.text)
      .join('\n')
      .trimEnd();
    c.var.backend.outbox.add({kind: 'print', to, text, data: lines});
    return c.body(null, 204);
  })

  .post('/collector/:tracker{app-analytics|engagement|attribution|crash-log}', async (c) => {
    const {name, parameters, ...rest} = await readBody(c, eventSchema);
    const data = parameters ?? (Object.keys(rest).length > 0 ? rest : undefined);
    reportEvent(c, c.req.param('tracker'), name, data);
    return c.body(null, 204);
  })

  // The crash reporter writes one JSON record a line: a header, then header and content of each item.
  .post('/collector/api/:project/envelope/', (c) => receiveCrashReport(c))
  .post('/collector/api/:project/envelope', (c) => receiveCrashReport(c))

  .post('/push/devices', (c) => c.json({token: c.var.backend.push.register()}))

  .delete('/push/devices/:token', (c) => {
    c.var.backend.push.forget(c.req.param('token'));
    return c.body(null, 204);
  })

  .get('/push/messages', (c) => {
    const {token} = readQuery(c, z.object({token: z.string()}));
    return streamSSE(c, async (stream) => {
      const stop = c.var.backend.push.listen(token, (message) => {
        void stream.writeSSE({data: JSON.stringify(message)});
      });
      await new Promise<void>((resolve) => stream.onAbort(resolve));
      stop();
    });
  })

  .get('/core/payment-methods-by-country', (c) => {
    const {countryId, locale} = readQuery(c, z.object({countryId: z.coerce.number(), locale: z.string()}));
    return c.json({paymentTypes: listPaymentMethods(countryId, locale)});
  })

  .get('/core/permissions/get-permissions-by-role', (c) => c.json(grantableRoles))

  .get('/core/permissions/get-all-permissions', (c) => {
    const {storeId, permissions: own} = getMember(c, readQuery(c, z.object({storeId: z.string()})).storeId);
    // Nobody passes on a right that they lack.
    const sections = getPermissionSections(isRestaurant(c.var.backend.db, storeId)).map((section) => ({
      ...section,
      permissions: section.permissions.filter(({id}) => own.includes(id)),
    }));
    return c.json(sections.filter(({permissions}) => permissions.length > 0));
  })

  .get('/core/permissions/:userId/:storeId', (c) => {
    const {userId, storeId} = c.req.param();
    const member = getMember(c, storeId);
    if (member.userId !== userId) throw refuse(403, 'This belongs to somebody else');
    return c.json({permissions: member.permissions});
  });

const LONGEST_EVENT = 4_000;

/** Anybody can send events, so no more is kept of one than somebody would read. */
function reportEvent(c: AppContext, to: string, name: string, data: unknown) {
  const text = JSON.stringify(data) ?? '';
  c.var.backend.outbox.add({
    kind: 'event',
    to,
    text: name.slice(0, LONGEST_EVENT),
    data: text.length > LONGEST_EVENT ? `${text.slice(0, LONGEST_EVENT)} …` : data,
  });
}

async function receiveCrashReport(c: AppContext) {
  const [, ...lines] = (await c.req.text()).split('\n').filter(Boolean);
  for (let index = 0; index + 1 < lines.length; index += 2) {
    const {type} = readJson(lines[index]!, z.object({type: z.string()}));
    if (type !== 'event') continue;
    const report = readJson(lines[index + 1]!, crashSchema);
    const text = report.exception?.values?.at(-1)?.value ?? report.message ?? 'Crash report';
    reportEvent(c, 'crash-reporter', text, report);
  }
  return c.json({id: randomUUID()});
}
