import {serve} from '@hono/node-server';
import {writeEndedPeriods} from './alerts/writeAlerts';
import {createApp} from './app';
import {createBackend} from './backend';
import {UnusableRecords} from './data/database';
import {seed} from './data/seed/seed';
import {readSettings} from './settings';

const settings = readSettings();
const backend = start();

const server = serve({fetch: createApp(backend).fetch, port: settings.PORT, hostname: settings.HOST}, ({port}) => {
  console.log(`Tallimo is ready at http://localhost:${port}`);
});

server.on('error', (error: NodeJS.ErrnoException) => {
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(`Port ${settings.PORT} is in use. Set PORT to another one.`);
  process.exit(1);
});

const tellWhatEnded = () => {
  backend.db.write(async () => writeEndedPeriods(backend.db, backend.push)).catch(console.error);
};
tellWhatEnded();
setInterval(tellWhatEnded, 60_000);

function start() {
  try {
    return createBackend(settings, seed);
  } catch (error) {
    if (!(error instanceof UnusableRecords)) throw error;
    console.error(error.message);
    process.exit(1);
  }
}

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.on(signal, () => {
    server.close();
    backend.db.close();
    process.exit();
  });
}
