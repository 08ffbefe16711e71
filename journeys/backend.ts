import {spawn} from 'node:child_process';
import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {readAddress} from '../local-backend/readAddress';
import type {OutboxMessage} from '../local-backend/services/outbox';

/** Starts a local back end of its own, with an empty data folder, on any free port. */
export async function startBackend(settings: Record<string, string | undefined> = {}) {
  const dataFolder = mkdtempSync(join(tmpdir(), 'tallimo-journey-'));
  const server = spawn(process.execPath, ['--import', 'tsx', 'local-backend/server.ts'], {
    cwd: join(__dirname, '..'),
    env: {...process.env, PORT: '0', DATA_DIR: dataFolder, ...settings},
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const url = await readAddress(server);

  const control = (path: string, body: object = {}) =>
    fetch(`${url}/control/${path}`, {
      method: 'POST',
      headers: {'Content-Type': 'application/json'},
      body: JSON.stringify(body),
    });

  return {
    url,
    control,
    reset: () => control('reset'),
    /** Takes back every failure that a test has asked for. */
    stopFailing: () => fetch(`${url}/control/fail`, {method: 'DELETE'}),
    async readOutbox(): Promise<OutboxMessage[]> {
      const answer = await fetch(`${url}/outbox.json`);
      return (await answer.json()) as OutboxMessage[];
    },
    async stop() {
      await new Promise((resolve) => server.on('exit', resolve).kill());
      rmSync(dataFolder, {recursive: true, force: true});
    },
  };
}

export type Backend = Awaited<ReturnType<typeof startBackend>>;
