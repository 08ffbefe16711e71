import {Hono} from 'hono';
import {randomBytes} from 'node:crypto';
import {mkdirSync, writeFileSync} from 'node:fs';
import {readFile} from 'node:fs/promises';
import {extname, join, parse} from 'node:path';
import {fold} from '@/modules/core/utils/fold';
import type {AppEnv} from '../backend';
import {drawPicture} from '../data/pictures/pictures';
import {pictureFormats, recognisePicture} from '../documents/pictureFormats';
import {getUser, type AppContext} from '../http/access';
import {refuse} from '../http/refuse';

const types: Record<string, string> = {
  ...Object.fromEntries(pictureFormats.map(({extension, type}) => [extension, type])),
  pdf: 'application/pdf',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
};

/** Keeps the file under a name that nobody can guess. It is written in one go: nothing may appear once the server ends. */
function storeFile(c: AppContext, content: Uint8Array, extension: string) {
  const folder = join(c.var.backend.settings.DATA_DIR, 'files');
  const key = randomBytes(24).toString('base64url');
  mkdirSync(folder, {recursive: true});
  writeFileSync(join(folder, `${key}.${extension}`), content);
  return key;
}

type DocumentExtension = 'pdf' | 'xlsx' | 'jpg';

/** The address of a new document. It ends in a readable name, which browsers save the file under. */
export function publishDocument(c: AppContext, content: Uint8Array, title: string, extension: DocumentExtension) {
  const key = storeFile(c, content, extension);
  const name = fold(title)
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');
  return new URL(`/files/${key}/${name}.${extension}`, c.req.url).href;
}

const readStored = (c: AppContext, name: string) =>
  readFile(join(c.var.backend.settings.DATA_DIR, 'files', name)).catch(() => null);

/** The picture behind an address that an upload was answered with. */
export async function readPicture(c: AppContext, address: string | null) {
  const demoPicture = /\/pictures\/([\w-]+\.png)$/.exec(address ?? '')?.[1];
  if (demoPicture) return drawPicture(demoPicture);
  const name = /\/files\/([\w-]+\.[a-z]+)$/.exec(address ?? '')?.[1];
  return name ? readStored(c, name) : null;
}

async function sendFile(c: AppContext, key: string, ending: string, caching: string) {
  const type = types[ending.slice(1)];
  const content = type && (await readStored(c, key + ending));
  if (!content) throw refuse(404, 'There is no such file');
  return c.body(new Uint8Array(content), 200, {
    'Content-Type': type,
    'Cache-Control': caching,
  });
}

export const UPLOAD_PATH = '/core/assets/upload';

export const fileRoutes = new Hono<AppEnv>()
  .post(UPLOAD_PATH, async (c) => {
    getUser(c);
    const {file} = await c.req.parseBody();
    if (!(file instanceof File)) throw refuse(400, 'The part "file" is missing');
    const content = Buffer.from(await file.arrayBuffer());
    const picture = recognisePicture(content);
    if (!picture) throw refuse(400, 'This is no picture');
    if (picture.isTooLarge) throw refuse(413, 'The picture has too many points');
    const key = storeFile(c, content, picture.extension);
    return c.json({url: new URL(`/files/${key}.${picture.extension}`, c.req.url).href}, 201);
  })

  // Whoever knows the long name may see the file.
  .get('/files/:key{[\\w-]+}/:name{[\\w-]+\\.[a-z]+}', (c) => {
    const {key, name} = c.req.param();
    // Documents name clients and debts, which shouldn't stay in a browser after signing out.
    return sendFile(c, key, extname(name), 'no-store');
  })
  .get('/files/:name{[\\w-]+\\.[a-z]+}', (c) => {
    const {name: key, ext} = parse(c.req.param('name'));
    return sendFile(c, key, ext, 'private, max-age=31536000, immutable');
  })

  .get('/files/*', () => {
    throw refuse(404, 'There is no such file');
  });
