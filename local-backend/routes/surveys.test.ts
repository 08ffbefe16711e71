import {ANA, LUIS, startTestBackend} from '../testClient';

const server = startTestBackend();
afterAll(server.stop);
beforeEach(server.backend.reset);

it('hands a survey out once, when it is due, and takes the answer of that person alone', async () => {
  const ana = await server.signIn(ANA);
  const ask = async () =>
    (await ana.post('/orchestrator/help/nps/post-nps', {userId: ana.userId, storeId: ana.stores[0].id})).body.npsId;
  expect(await ask()).toBeUndefined();

  await server.send('POST', '/control/survey', {phone: '3001234567'});
  const npsId = await ask();
  expect(npsId).toEqual(expect.any(String));
  expect(await ask()).toBeUndefined();

  const answer = {npsId, qualification: '4', commentData: 'Me gusta'};
  const path = '/orchestrator/help/nps/update-nps';
  expect((await (await server.signIn(LUIS)).post(path, answer)).status).toBe(404);
  expect((await ana.post(path, {...answer, qualification: '6'})).status).toBe(400);
  expect((await ana.post(path, answer)).status).toBe(200);

  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now + 91 * 86_400_000);
  const later = await server.signIn(ANA);
  const body = {userId: ana.userId, storeId: ana.stores[0].id};
  expect((await later.post('/orchestrator/help/nps/post-nps', body)).body.npsId).toEqual(expect.any(String));
  jest.restoreAllMocks();
});
