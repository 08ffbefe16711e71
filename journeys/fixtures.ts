import {test as base} from '@playwright/test';
import {startBackend, type Backend} from './backend';

interface WorkerFixtures {
  workerBackend: Backend;
}

interface TestFixtures {
  /** The back end behind the page, with the demo business as it was on the first day. */
  backend: Backend;
}

export const test = base.extend<TestFixtures, WorkerFixtures>({
  workerBackend: [
    async ({}, provide) => {
      const backend = await startBackend();
      await provide(backend);
      await backend.stop();
    },
    {scope: 'worker'},
  ],
  backend: [
    async ({workerBackend}, provide) => {
      await workerBackend.reset();
      await provide(workerBackend);
    },
    {auto: true},
  ],
  baseURL: ({workerBackend}, provide) => provide(workerBackend.url),
});

export {expect} from '@playwright/test';
