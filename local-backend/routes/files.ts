import {randomBytes} from 'node:crypto';
import {mkdir, readFile, writeFile} from 'node:fs/promises';
import {join} from 'node:path';
import {Hono} from 'hono';
import {getUser, refuse} from '../access';
import type {AppEnv} from '../backend';

/** Pictures are told by how they begin, since anybody can name a file as they like. */
const pictures = [
  {extension: 'jpg', type: 'image/jpeg', start: /^\xff\xd8\xff/},
  {extension: 'png', type: 'image/png', start: /^\x89PNG/},
  {extension: 'gif', type: 'image/gif', start: /^GIF8/},
  {extension: 'webp', type: 'image/webp', start: /^RIFF[^]{4}WEBP/},
  {extension: 'heic', type: 'image/heic', start: /^[^]{4}ftyp(heic|heix|mif1)/},
];

export const fileRoutes = new Hono<AppEnv>()
  .post('/core/assets/upload', async (c) => {
    getUser(c);
    const {file} = await c.req.parseBody();
    if (!(file instanceof File)) throw refuse(400, 'The part "file" is missing');
    const content = Buffer.from(await file.arrayBuffer());
    const picture = pictures.find(({start}) => start.test(content.toString('latin1', 0, 16)));
    if (!picture) throw refuse(400, 'This is no picture');

    const folder = join(c.var.backend.settings.DATA_DIR, 'files');
    const name = `${randomBytes(24).toString('base64url')}.${picture.extension}`;
    await mkdir(folder, {recursive: true});
    await writeFile(join(folder, name), content);
    return c.json({url: new URL(`/files/${name}`, c.req.url).href}, 201);
  })

  // Whoever knows the long name may see the file.
  .get('/files/:name{[\\w-]+\\.[a-z]+}', async (c) => {
    const name = c.req.param('name');
    const content = await readFile(join(c.var.backend.settings.DATA_DIR, 'files', name)).catch(() => null);
    const picture = pictures.find(({extension}) => name.endsWith(`.${extension}`));
    if (!content || !picture) throw refuse(404, 'There is no such file');
    return c.body(new Uint8Array(content), 200, {
      'Content-Type': picture.type,
      'Cache-Control': 'private, max-age=31536000, immutable',
    });
  })

  .get('/files/*', () => {
    throw refuse(404, 'There is no such file');
  });
