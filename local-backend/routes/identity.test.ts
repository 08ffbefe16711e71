import {ANA, startTestBackend} from '../testClient';

const server = startTestBackend();
afterAll(server.stop);
beforeEach(server.backend.reset);

const identity = (operation: string, body: object) =>
  server.send('POST', `/identitytoolkit.googleapis.com/v1/accounts:${operation}`, body);

const renew = async (token: string) => {
  const answer = await server.app.request('/securetoken.googleapis.com/v1/token', {
    method: 'POST',
    body: new URLSearchParams({grant_type: 'refresh_token', refresh_token: token}),
  });
  return {status: answer.status, body: (await answer.json()) as Record<string, string>};
};

it('renews a session until its account is gone', async () => {
  const {body} = await server.confirm('authentication/signin-otp', await server.askForCode(ANA));
  const session = (await identity('signInWithCustomToken', {token: body.token})).body;
  const renewed = await renew(session.refreshToken);
  expect((await identity('lookup', {idToken: renewed.body.id_token})).body.users).toMatchObject([
    {phoneNumber: ANA, providerUserInfo: [{providerId: 'phone'}]},
  ]);

  await identity('delete', {idToken: session.idToken});
  expect(await renew(session.refreshToken)).toMatchObject({status: 400, body: {error: {message: 'USER_NOT_FOUND'}}});
});

it('renews nothing for a session that was signed out, and goes on with the others', async () => {
  const signIn = async () => {
    const {body} = await server.confirm('authentication/signin-otp', await server.askForCode(ANA));
    return (await identity('signInWithCustomToken', {token: body.token})).body;
  };
  const [phone, browser] = [await signIn(), await signIn()];
  const renewed = await renew(browser.refreshToken);
  expect((await identity('signOut', {refreshToken: renewed.body.refresh_token})).status).toBe(200);

  expect((await renew(browser.refreshToken)).body).toMatchObject({error: {message: 'INVALID_REFRESH_TOKEN'}});
  expect((await renew(phone.refreshToken)).status).toBe(200);
});

it('takes no token for another, and none that it did not sign', async () => {
  const {body} = await server.confirm('authentication/signin-otp', await server.askForCode(ANA));
  const {idToken, refreshToken} = (await identity('signInWithCustomToken', {token: body.token})).body;

  expect((await renew(idToken)).status).toBe(400);
  expect((await identity('signInWithCustomToken', {token: idToken})).status).toBe(400);
  expect((await identity('lookup', {idToken: refreshToken})).status).toBe(400);
  const forged = new URLSearchParams({providerId: 'google.com', id_token: JSON.stringify({email: 'a@example.com'})});
  expect((await identity('signInWithIdp', {postBody: forged.toString()})).status).toBe(400);
});

it('knows a chosen account again', async () => {
  const choose = async () => {
    const person = {provider: 'google.com', email: 'a@example.com', name: 'Ada'};
    const {idToken} = (await server.send('POST', '/identity/chooser', person)).body;
    const credential = new URLSearchParams({providerId: 'google.com', id_token: idToken});
    return (await identity('signInWithIdp', {postBody: credential.toString()})).body;
  };
  const [first, second] = [await choose(), await choose()];
  expect([first.isNewUser, second.isNewUser]).toEqual([true, false]);
  expect(first.localId).toBe(second.localId);
});
