import {createHash} from 'node:crypto';
import {readFile, stat} from 'node:fs/promises';
import {extname, join, sep} from 'node:path';
import {promisify} from 'node:util';
import {brotliCompress, constants, gzip} from 'node:zlib';
import {Hono} from 'hono';
import {getMimeType} from 'hono/utils/mime';
import type {AppEnv} from '../backend';
import {framePage, toFramePage} from '../pages/framePage';

const compressors = {
  br: (content: Buffer) => promisify(brotliCompress)(content, {params: {[constants.BROTLI_PARAM_QUALITY]: 6}}),
  gzip: (content: Buffer) => promisify(gzip)(content),
};

type Encoding = keyof typeof compressors;

interface StaticFile {
  location: string;
  content: Buffer;
  type: string;
  etag: string;
  changedAt: number;
  compressed: Partial<Record<Encoding, Promise<Buffer>>>;
}

const files = new Map<string, StaticFile>();

/** The built app from its folder: any path that is no file is one of its own addresses. */
export const browserAppRoutes = new Hono<AppEnv>()
  .get('/frame', (c) => c.html(framePage(c.var.backend.settings)))
  .get('*', async (c) => {
    const folder = c.var.backend.settings.APP_DIR;
    const asked = await openFile(folder, decode(c.req.path));
    if (!asked && extname(c.req.path)) {
      // In the middle of an update a script may be there a moment later.
      c.header('Cache-Control', 'no-store');
      return c.notFound();
    }
    const file = asked ?? (await openFile(folder, '/index.html'));
    if (!file) return c.text('The browser app is not built yet. "npm start" builds it.', 503);

    const isHashed = /^\/(_expo|assets)\//.test(c.req.path);
    c.header('Cache-Control', isHashed ? 'public, max-age=31536000, immutable' : 'no-cache');
    c.header('ETag', file.etag);
    c.header('Vary', 'Accept-Encoding');
    if (c.req.header('if-none-match') === file.etag) return c.body(null, 304);

    c.header('Content-Type', file.type);
    const accepted = c.req.header('accept-encoding') ?? '';
    const encoding = (['br', 'gzip'] as const).find((name) => accepted.includes(name));
    if (!encoding || !/text|javascript|json|svg|wasm/.test(file.type)) return c.body(toBytes(file.content));
    c.header('Content-Encoding', encoding);
    return c.body(toBytes(await (file.compressed[encoding] ??= compress(file, encoding))));
  });

function decode(path: string) {
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
}

const toBytes = (content: Buffer) => new Uint8Array(content);

/** The build leaves scripts packed more tightly than there is time for here. */
async function compress({location, changedAt, content}: StaticFile, encoding: Encoding) {
  const packed = `${location}.${encoding}`;
  const details = await stat(packed).catch(() => undefined);
  const isCurrent = details !== undefined && details.mtimeMs >= changedAt;
  return isCurrent ? readFile(packed) : compressors[encoding](content);
}

async function openFile(folder: string, path: string) {
  const location = join(folder, path);
  if (!location.startsWith(folder + sep)) return undefined;
  const details = await stat(location).catch(() => undefined);
  if (!details?.isFile()) return undefined;

  const known = files.get(location);
  if (known?.changedAt === details.mtimeMs) return known;
  const source = await readFile(location);
  const content = location.endsWith('index.html') ? Buffer.from(toFramePage(source.toString())) : source;
  const file: StaticFile = {
    location,
    content,
    type: getMimeType(location) ?? 'application/octet-stream',
    etag: `"${createHash('sha256').update(content).digest('base64url').slice(0, 22)}"`,
    changedAt: details.mtimeMs,
    compressed: {},
  };
  files.set(location, file);
  return file;
}
