import {serve} from '@hono/node-server';
import {createApp} from './app';
import {createBackend} from './backend';
import {readSettings} from './settings';

const settings = readSettings();
const backend = createBackend(settings);

const server = serve({fetch: createApp(backend).fetch, port: settings.PORT, hostname: settings.HOST}, ({port}) => {
  console.log(`Tallimo is ready at http://localhost:${port}`);
});

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.on(signal, () => {
    server.close();
    backend.db.close();
    process.exit();
  });
}
