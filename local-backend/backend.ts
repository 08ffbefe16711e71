import type {HttpBindings} from '@hono/node-server';
import {randomBytes} from 'node:crypto';
import {accessSync, constants, existsSync, mkdirSync, readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {openDatabase, type Database} from './data/database';
import {findRecords} from './data/findRecords';
import {createTokens, type Account} from './http/tokens';
import {createOutbox} from './services/outbox';
import {createPushService} from './services/pushService';
import {createSwitches} from './services/switches';
import type {Settings} from './settings';

/** `fill` writes the records that an empty back end starts with. */
export function createBackend(settings: Settings, fill: (db: Database, seed: Settings['SEED']) => void) {
  mkdirSync(settings.DATA_DIR, {recursive: true});
  const file = findRecords(settings.DATA_DIR);
  const isNew = !existsSync(file);
  // Tells better than the database does what keeps it from writing. Opening the file here would take its locks away.
  accessSync(isNew ? settings.DATA_DIR : file, constants.W_OK);
  const db = openDatabase(file);
  if (db.unused.length > 0) {
    console.warn(`This version makes no use of ${db.unused.join(', ')}. What they hold stays in ${file}.`);
  }
  const refill = () => {
    db.clear();
    fill(db, settings.SEED);
  };
  db.transaction(() => {
    if (db.get('SELECT uid FROM accounts LIMIT 1')) return;
    refill();
    if (!isNew && settings.SEED !== 'empty') console.warn(`${file} was empty, and now holds the demo business.`);
  });
  const outbox = createOutbox();
  const switches = createSwitches();

  return {
    settings,
    db,
    outbox,
    switches,
    tokens: createTokens(readSigningKey(settings.DATA_DIR), settings.IDENTITY_PROJECT),
    push: createPushService(outbox),
    reset() {
      db.transaction(refill);
      outbox.clear();
      switches.restore();
    },
  };
}

export type Backend = ReturnType<typeof createBackend>;

export interface AppEnv {
  Bindings: Partial<HttpBindings>;
  Variables: {
    backend: Backend;
    account?: Account;
    /** What a ticket for the store's money was issued for. */
    ticket?: {storeId: string; terms: unknown};
  };
}

function readSigningKey(folder: string) {
  const file = join(folder, 'signing.key');
  const key = existsSync(file) ? readFileSync(file, 'utf8') : '';
  // A power cut can leave the file empty, or full of zeros.
  if (/^[0-9a-f]{64}/.test(key)) return key;
  const newKey = randomBytes(32).toString('hex');
  writeFileSync(file, newKey, {mode: 0o600});
  return newKey;
}
