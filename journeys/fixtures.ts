import {test as base} from '@playwright/test';
import {DAY, startOfToday} from '../local-backend/data/seed/time';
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
    async ({workerBackend, browser}, provide, {timeout}) => {
      // What is sold today would be yesterday's halfway through.
      const restOfDay = startOfToday() + DAY - Date.now();
      if (restOfDay < timeout) await new Promise((resolve) => setTimeout(resolve, restOfDay));
      await workerBackend.reset();
      await provide(workerBackend);
      // Other phones would go on asking the back end during the next journey.
      for (const context of browser.contexts()) await context.close();
    },
    // Besides the journey's own time.
    {auto: true, timeout: 5 * 60_000},
  ],
  baseURL: ({workerBackend}, provide) => provide(workerBackend.url),
});

export {expect} from '@playwright/test';
