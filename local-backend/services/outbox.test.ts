import {ANA, startTestBackend} from '../testClient';

const server = startTestBackend();
afterAll(server.stop);

const long = 'x'.repeat(900_000);
const line = {text: long, isCentered: false, isBold: false, isTall: false};

it.each([
  {path: 'crash-log', body: {name: 'x', parameters: {long}}, kept: 30},
  {path: 'product-analytics', body: {events: Array(1_000).fill({event_type: 'x', event_properties: {}})}, kept: 1_000},
  {path: 'printer', body: {to: 'POS-58', lines: [line]}, kept: 1},
])('stays small and keeps the codes, whatever strangers send to $path', async ({path, body, kept}) => {
  server.backend.outbox.clear();
  const {code} = await server.askForCode(ANA);
  for (let count = 0; count < 30; count++) await server.send('POST', `/collector/${path}`, body);

  const messages = (await server.send('GET', '/outbox.json')).body;
  expect(messages.at(-1)).toMatchObject({kind: 'code', code});
  expect(messages.length).toBeGreaterThan(kept);
  expect(JSON.stringify(messages).length).toBeLessThan(2_100_000);
});
