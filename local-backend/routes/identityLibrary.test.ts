import {serve} from '@hono/node-server';
import {initializeApp} from 'firebase/app';
import {connectAuthEmulator, initializeAuth, signInWithCustomToken} from 'firebase/auth';
import {LUIS, startTestBackend} from '../testClient';

const server = startTestBackend();
const closings = [server.stop];
afterAll(() => closings.forEach((close) => close()));

const listen = () =>
  new Promise<string>((resolve) => {
    const options = {fetch: server.app.fetch, port: 0, hostname: '127.0.0.1'};
    const listening = serve(options, ({port}) => resolve(`http://127.0.0.1:${port}`));
    closings.push(() => void listening.close());
  });

// The phone apps sign in through this library; the journeys run in a browser, which does without it.
it('serves the identity library of the phone apps', async () => {
  const auth = initializeAuth(initializeApp({apiKey: 'key', projectId: 'test'}));
  connectAuthEmulator(auth, await listen(), {disableWarnings: true});
  const {body} = await server.confirm('authentication/signin-otp', await server.askForCode(LUIS));

  const {user} = await signInWithCustomToken(auth, body.token);
  expect(user).toMatchObject({phoneNumber: LUIS, providerData: [{providerId: 'phone'}]});

  const token = await user.getIdToken(true);
  expect((await server.send('GET', `/orchestrator/users/info/${user.uid}`, undefined, {token})).status).toBe(200);

  await expect(signInWithCustomToken(auth, 'forged')).rejects.toMatchObject({code: 'auth/invalid-custom-token'});
});
