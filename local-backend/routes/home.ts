import {Hono} from 'hono';
import {z} from 'zod';
import type {AppEnv} from '../backend';
import {followOwner, getTimeZone} from '../books/stores';
import {bannerKinds, drawBanner} from '../home/drawBanner';
import {createHome} from '../home/layout';
import {createStatisticsWidget} from '../home/statisticsWidget';
import {getMember} from '../http/access';
import {refuse} from '../http/refuse';
import {readQuery} from '../http/requests';

const isTrue = z.stringbool().default(false);

/** A JSON text that says which experiments the user takes part in. */
function readExperiments(text: string) {
  try {
    return z.object({virtual_assistant_suggested_flag: z.boolean().default(false)}).parse(JSON.parse(text));
  } catch {
    return undefined;
  }
}

const homeSchema = z.object({
  country: z.coerce.number(),
  storeId: z.string(),
  experiments: z.string().default('{}').transform(readExperiments),
  isNewOnboardingUser: isTrue,
  hasCompletedWalkthrough: isTrue,
  timezone: z.string().optional(),
});

const bannerSchema = z.object({title: z.string().max(100), description: z.string().max(100)});

const widgetSchema = z.object({
  storeId: z.string(),
  countryId: z.coerce.number(),
  timezone: z.string().optional(),
});

export const homeRoutes = new Hono<AppEnv>()
  .get('/home-service/home', async (c) => {
    const {country, storeId, timezone, experiments, ...progress} = readQuery(c, homeSchema);
    const {db} = c.var.backend;
    const member = getMember(c, storeId);
    await followOwner(db, member, getTimeZone(db, storeId, timezone));
    return c.json(
      createHome(db, member, {
        country,
        origin: new URL(c.req.url).origin,
        hasAssistant: experiments?.virtual_assistant_suggested_flag ?? false,
        isNewcomer: progress.isNewOnboardingUser && !progress.hasCompletedWalkthrough,
      }),
    );
  })

  // Pictures are asked for without key and token, so the address says all that is in them.
  .get('/banners/:kind', async (c) => {
    const {title, description} = readQuery(c, bannerSchema);
    const kind = bannerKinds.find((name) => name === c.req.param('kind'));
    if (!kind) throw refuse(404, 'There is no such picture');
    return c.body(new Uint8Array(await drawBanner(kind, title, description)), 200, {
      'Content-Type': 'image/webp',
      'Cache-Control': 'public, max-age=31536000, immutable',
    });
  })

  .get('/home-service/home/statistics-widget', (c) => {
    const {storeId, countryId, timezone} = readQuery(c, widgetSchema);
    const {db} = c.var.backend;
    const timeZone = getTimeZone(db, storeId, timezone);
    return c.json(createStatisticsWidget(db, getMember(c, storeId), countryId, timeZone));
  });
