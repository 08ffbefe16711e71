import {spawn} from 'node:child_process';
import {randomUUID} from 'node:crypto';
import {once} from 'node:events';
import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {createApp} from './app';
import {createBackend} from './backend';
import {seed as fill} from './data/seed/seed';
import {readAddress} from './readAddress';

export const ANA = '+573001234567';
export const LUIS = '+573007654321';

const keys = {app: 'app-key', web: 'web-key', home: 'home-key', reports: 'reports-key', signature: 'signature-key'};

// Answers are checked by the tests themselves.
type Json = any;

interface Options {
  token?: string;
  key?: string;
  headers?: Record<string, string>;
}

const getKey = (path: string) => (path.startsWith('/home-service/') ? keys.home : keys.app);

/** Asks a back end as the app does. */
export function createClient(request: (path: string, init: RequestInit) => Response | Promise<Response>) {
  async function send(method: string, path: string, body?: unknown, options: Options = {}) {
    const {token, key = getKey(path), headers} = options;
    const response = await request(path, {
      method,
      headers: {
        'x-api-key': key,
        'Content-Type': 'application/json',
        ...(token && {Authorization: `Bearer ${token}`}),
        ...headers,
      },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await response.text();
    return {
      status: response.status,
      headers: response.headers,
      body: (text.startsWith('{') || text.startsWith('[') ? JSON.parse(text) : text) as Json,
    };
  }

  async function askForCode(phoneNumber: string, source = 'signinOtp') {
    const {body} = await send('POST', '/core/v1/otp/send', {phoneNumber, source, channel: 'whatsapp', hashSMS: ''});
    const [message] = (await send('GET', '/outbox.json')).body;
    return {phoneNumber, sid: body.sid as string, code: (message?.code ?? '') as string};
  }

  const confirm = (path: string, code: object) => send('POST', `/orchestrator/${path}`, code, {key: keys.web});

  async function openSession(customToken: string) {
    const {body} = await send('POST', '/identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken', {
      token: customToken,
    });
    const token = body.idToken as string;
    const as = (method: string, path: string, sent?: unknown, headers?: Record<string, string>) =>
      send(method, path, sent, {token, headers});
    const uid = JSON.parse(atob(token.split('.')[1]!)).sub as string;
    return {
      token,
      uid,
      get: (path: string) => as('GET', path),
      post: (path: string, sent: unknown = {}, headers?: Record<string, string>) => as('POST', path, sent, headers),
      put: (path: string, sent: unknown) => as('PUT', path, sent),
      patch: (path: string, sent: unknown) => as('PATCH', path, sent),
      delete: (path: string, sent?: unknown) => as('DELETE', path, sent),
      /** A store of their own, in which nothing is recorded yet. */
      async createStore(store: {name?: string; countryId?: number} = {}) {
        const {body} = await as('POST', '/core/stores/stores/create-store', {name: 'Nueva', countryId: 1, ...store});
        return body.store as Json;
      },
    };
  }

  return {
    send,
    askForCode,
    confirm,
    async signIn(phoneNumber: string) {
      const {body} = await confirm('authentication/signin-otp', await askForCode(phoneNumber));
      const session = await openSession(body.token);
      const user = (await session.get(`/orchestrator/users/info/${session.uid}`)).body;
      const stores = (await session.get(`/core/users/${user.id}/stores`)).body as Json[];
      return {...session, userId: user.id as string, stores};
    },
    async signUp(phoneNumber: string) {
      const {body} = await confirm('authentication/signup-otp', await askForCode(phoneNumber, 'signupOtp'));
      const session = await openSession(body.token);
      const user = (await session.post('/core/users', {countryId: 1, firstName: null, lastName: ''})).body;
      return {...session, userId: user.id as string};
    },
    /** A whole day around now, as a query. */
    today: () => `startDate=${Date.now() - 43_200_000}&endDate=${Date.now() + 43_200_000}`,
    newKey: () => ({'Idempotency-Key': randomUUID()}),
  };
}

const makeFolder = () => mkdtempSync(join(tmpdir(), 'tallimo-backend-'));

/** A back end of its own with the demo business, asked without a network. */
export function startTestBackend(seed: 'demo' | 'empty' = 'demo', folder = makeFolder()) {
  const backend = createBackend(
    {
      PORT: 0,
      HOST: '127.0.0.1',
      DATA_DIR: folder,
      APP_DIR: join(folder, 'app'),
      SEED: seed,
      ENVIRONMENT: 'test',
      IDENTITY_PROJECT: 'test',
      API_SECRET_KEY: keys.app,
      API_KEY: keys.reports,
      WEB_API_KEY: keys.web,
      API_KEY_HOME: keys.home,
      HMAC_SECRET_KEY: keys.signature,
      CHAT_URL: 'https://chat.example/send',
    },
    fill,
  );
  const app = createApp(backend);

  return {
    backend,
    app,
    ...createClient((path, init) => app.request(path, init, {})),
    /** Records what the card terminal or the payment link has charged, as no client can, and gives its id. */
    recordCharge({store, userId}: {store: {id: string}; userId: string}, charge: object) {
      const [id, now] = [randomUUID(), Date.now()];
      const sale = {id, storeId: store.id, userId, transactionTypeId: 1, transactionCount: 1};
      backend.db.insert('transactions', {...sale, date: now, createdAt: now, updatedAt: now, ...charge});
      return id;
    },
    stop() {
      backend.db.close();
      rmSync(folder, {recursive: true, force: true});
    },
  };
}

/** The back end, and a way to make it die right before it remembers the answer to a coming write. */
const script = `
  const {prototype} = require('libsql');
  const {prepare} = prototype;
  let left = Infinity;
  prototype.prepare = function (sql) {
    if (sql.startsWith('INSERT INTO answeredWrites') && --left === 0) process.kill(process.pid, 'SIGKILL');
    return prepare.call(this, sql);
  };
  process.on('message', (count) => {
    left = count;
    process.send('understood');
  });
  require('./local-backend/server.ts');`;

/** A back end in a process of its own, which can die and start again over the same records. */
export function prepareTestProcess() {
  const folder = makeFolder();
  const env = {...process.env, PORT: '0', DATA_DIR: folder, API_SECRET_KEY: keys.app, WEB_API_KEY: keys.web};
  let kill = async () => {};

  return {
    async start() {
      const server = spawn(process.execPath, ['--import', 'tsx', '--eval', script], {
        cwd: join(__dirname, '..'),
        env,
        stdio: ['ignore', 'pipe', 'inherit', 'ipc'],
      });
      const ended = once(server, 'exit');
      kill = async () => {
        server.kill('SIGKILL');
        await ended;
      };
      const url = await readAddress(server);
      return {
        ...createClient((path, init) => fetch(url + path, init)),
        async dieAtAnswer(count: number) {
          server.send(count);
          await once(server, 'message');
        },
      };
    },
    async remove() {
      await kill();
      rmSync(folder, {recursive: true, force: true});
    },
  };
}
