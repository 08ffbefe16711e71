import {serve} from '@hono/node-server';
import {writeEndedPeriods} from './alerts/writeAlerts';
import {createApp} from './app';
import {createBackend} from './backend';
import {seed} from './data/seed/seed';
import {readSettings} from './settings';
import {StartError} from './StartError';

const backend = start();
const {PORT, HOST} = backend.settings;

const server = serve({fetch: createApp(backend).fetch, port: PORT, hostname: HOST}, ({port}) => {
  console.log(`Tallimo is ready at http://localhost:${port}`);
});

server.on('error', ({code, message}: NodeJS.ErrnoException) => {
  console.error(
    code === 'EADDRINUSE'
      ? `Port ${PORT} is in use. Set PORT to another one.`
      : `The back end can't be reached at port ${PORT} of ${HOST}: ${message}. Set PORT and HOST to others.`,
  );
  process.exit(1);
});

const tellWhatEnded = () => {
  backend.db.write(async () => writeEndedPeriods(backend.db, backend.push)).catch(console.error);
};
tellWhatEnded();
setInterval(tellWhatEnded, 60_000);

function start() {
  try {
    return createBackend(readSettings(), seed);
  } catch (error) {
    const {code, message} = error as NodeJS.ErrnoException;
    if (error instanceof StartError) console.error(message);
    // What the system or the database refuses has a code. Anything else is a fault of ours, and needs its trace.
    else if (code !== undefined) console.error(`The back end can't use its folder (DATA_DIR): ${message}`);
    else throw error;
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
