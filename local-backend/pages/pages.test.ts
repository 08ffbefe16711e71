/*
 * Sends requests to a test back end and checks the files, uploads and pages it answers with. One
 * server is shared by all the tests, until afterAll stops it. beforeAll writes a tiny app into its
 * folder, which the first two tests read, and tests that need a user sign in first.
 */
import {createCanvas} from '@napi-rs/canvas';
import {mkdirSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {brotliDecompressSync} from 'node:zlib';
import {ANA, startTestBackend} from '../testClient';

const server = startTestBackend();
afterAll(server.stop);

const script = 'console.log("Tallimo");'.repeat(100);

beforeAll(() => {
  const folder = server.backend.settings.APP_DIR;
  mkdirSync(join(folder, '_expo'), {recursive: true});
  writeFileSync(join(folder, 'index.html'), '<html><head></head><body>The app</body></html>');
  writeFileSync(join(folder, '_expo/entry-12ab.js'), script);
  // Lies one level above the app's folder, so a path that climbs out of it would find a real file.
  writeFileSync(join(folder, '../secret.txt'), 'secret');
});

it('gives the app under every address of its own, and no other file', async () => {
  const read = async (path: string) => (await server.app.request(path)).text();
  // The encoded slash keeps the URL parser from resolving the dots, so they reach the server as
  // written. /100% is no valid percent-encoding, and must still give the app.
  for (const path of ['/', '/newSale/link', '/%2e%2e%2fsecret.txt/x', '/100%'])
    expect(await read(path)).toContain('The app');

  expect((await server.app.request('/..%2fsecret.txt')).status).toBe(404);
  // A script that is gone must not be answered with the app's HTML, which a browser would fail to
  // run as JavaScript.
  expect((await server.app.request('/_expo/entry-old.js')).status).toBe(404);
  expect((await server.app.request('/core/unknown')).status).toBe(401);
});

it('sends scripts small and only once', async () => {
  const path = '/_expo/entry-12ab.js';
  const first = await server.app.request(path, {headers: {'Accept-Encoding': 'gzip, br'}});
  // Both encodings were offered; brotliDecompressSync throws on gzip, so this also proves which
  // one was chosen.
  expect(brotliDecompressSync(Buffer.from(await first.arrayBuffer())).toString()).toBe(script);
  expect(first.headers.get('cache-control')).toContain('immutable');

  const page = await server.app.request('/');
  const again = await server.app.request('/', {headers: {'If-None-Match': page.headers.get('etag')!}});
  // The page may be stored but must be checked at each use, and a matching etag brings back 304
  // instead of the content.
  expect([page.headers.get('cache-control'), again.status]).toEqual(['no-cache', 304]);
});

it("says where the demo's pictures are, whatever the port", async () => {
  const {stores} = await server.signIn(ANA);
  const {imageUrl} = stores.find(({name}) => name === 'Tienda Sol')!;
  // app.request puts a bare path on localhost without a port, and the picture's address is
  // expected there too.
  expect(imageUrl).toMatch(/^http:\/\/localhost\/pictures\//);
  expect((await server.app.request(imageUrl)).headers.get('content-type')).toBe('image/png');
  expect((await server.app.request('/pictures/nobody.png')).status).toBe(404);
});

it('keeps pictures, but none that are too large to draw, and nothing that only claims to be one', async () => {
  const {token} = await server.signIn(ANA);
  // Sends each content as image/png under the same name, so only the bytes themselves can make the
  // answers differ.
  const upload = async (content: Buffer) => {
    const form = new FormData();
    form.append('fileName', 'picture.png');
    form.append('file', new File([new Uint8Array(content)], 'picture.png', {type: 'image/png'}));
    const headers = {Authorization: `Bearer ${token}`, 'x-api-key': server.backend.settings.API_SECRET_KEY};
    return server.app.request('/core/assets/upload', {method: 'POST', body: form, headers});
  };
  const content = createCanvas(4, 3).toBuffer('image/png');
  const {url} = (await (await upload(content)).json()) as {url: string};
  const picture = await server.app.request(url);
  expect(picture.headers.get('content-type')).toBe('image/png');
  expect(Buffer.from(await picture.arrayBuffer())).toEqual(content);

  // Few bytes but 9,000 pixels wide: the refusal is about the dimensions, not the file size.
  expect((await upload(createCanvas(9_000, 1).toBuffer('image/png'))).status).toBe(413);
  expect((await upload(Buffer.from('<svg onload="steal()">'))).status).toBe(400);
});

it('tells a companion page who is signed in, by the token alone', async () => {
  const {token, userId} = await server.signIn(ANA);
  const ask = (headers: Record<string, string>) => server.app.request('/web-app/waiter', {headers});

  expect(await (await ask({Authorization: `Bearer ${token}`})).json()).toEqual({firstName: 'Ana'});
  expect((await ask({Authorization: 'Bearer forged'})).status).toBe(401);
  // The user's id in the address must not bring the name onto the page.
  expect(await (await server.app.request(`/assistant/?user_id=${userId}`)).text()).not.toMatch(/Ana|Ruiz/);
});

it("speaks the app's language on the pages inside it, whatever the phone's is", async () => {
  const {userId} = await server.signIn(ANA);
  // A + from base64 would be read as a space in a query, hence encodeURIComponent.
  const token = encodeURIComponent(btoa(JSON.stringify({userId})));
  for (const path of [`/assistant/?user_id=${userId}`, `/dataphone/purchase-order?token=${token}`]) {
    const answer = await server.app.request(path, {headers: {'Accept-Language': 'pt-BR'}});
    expect(await answer.text()).toContain('lang="es"');
  }
});

// No user is named in this address, so the Accept-Language header picks the language, in contrast
// to the pages inside the app.
it.each([
  {languages: 'es-CO,es', text: 'No encontramos este negocio'},
  {languages: 'pt-BR,pt', text: 'Não encontramos esta loja'},
])('answers a mistyped menu address in $languages', async ({languages, text}) => {
  const answer = await server.app.request('/menu/tienda-sool', {headers: {'Accept-Language': languages}});
  expect([answer.status, await answer.text()]).toEqual([404, expect.stringContaining(text)]);
});
