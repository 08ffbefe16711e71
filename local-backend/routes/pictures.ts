import {Hono} from 'hono';
import type {AppEnv} from '../backend';
import {drawPicture} from '../data/pictures/pictures';
import {refuse} from '../http/refuse';

/** What the goods, people and stores of the demo business look like. */
export const pictureRoutes = new Hono<AppEnv>().get('/pictures/:name', async (c) => {
  const picture = await drawPicture(c.req.param('name'));
  if (!picture) throw refuse(404, 'There is no such picture');
  return c.body(new Uint8Array(picture), 200, {
    'Content-Type': 'image/png',
    'Cache-Control': 'public, max-age=86400',
  });
});
