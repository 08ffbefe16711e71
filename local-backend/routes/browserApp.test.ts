import {mkdirSync, utimesSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {brotliCompressSync, brotliDecompressSync, gunzipSync, gzipSync} from 'node:zlib';
import {startTestBackend} from '../testClient';

const server = startTestBackend();
afterAll(server.stop);

const folder = server.backend.settings.APP_DIR;
mkdirSync(folder);

function write(name: string, content: string | Buffer, minute: number) {
  writeFileSync(join(folder, name), content);
  utimesSync(join(folder, name), minute * 60, minute * 60);
}

it.each([
  {name: 'brotli', accepts: 'gzip, deflate, br', packedIn: 2, encoding: 'br', gets: 'packed ahead'},
  {name: 'gzip', accepts: 'gzip, deflate', packedIn: 2, encoding: 'gzip', gets: 'packed ahead'},
  {name: 'rebuilt', accepts: 'gzip, deflate, br', packedIn: 0, encoding: 'br', gets: 'built'},
  {name: 'unpacked', accepts: 'identity', packedIn: 2, encoding: null, gets: 'built'},
])('serves a script of the app ($name)', async ({name, accepts, packedIn, encoding, gets}) => {
  write(`${name}.js`, 'built', 1);
  write(`${name}.js.br`, brotliCompressSync('packed ahead'), packedIn);
  write(`${name}.js.gzip`, gzipSync('packed ahead'), packedIn);

  const answer = await server.app.request(`/${name}.js`, {headers: {'Accept-Encoding': accepts}});
  expect(answer.headers.get('Content-Encoding')).toBe(encoding);
  const body = Buffer.from(await answer.arrayBuffer());
  const unpack = {br: brotliDecompressSync, gzip: gunzipSync}[encoding ?? ''];
  expect(String(unpack ? unpack(body) : body)).toBe(gets);
});

it('has no browser or cache remember that a script was missing', async () => {
  const answer = await server.app.request('/_expo/static/js/web/Debts-1a2b3c4d.js');
  expect(answer.status).toBe(404);
  expect(answer.headers.get('Cache-Control')).toBe('no-store');
});
