import {spawn} from 'node:child_process';
import {installPackages} from './lib/install.mjs';
import {projectRoot, tool} from './lib/run.mjs';

await installPackages();

const backendPort = process.env.PORT ?? '8080';
const start = (name, args, env, output = 'inherit') =>
  spawn(tool(name), args, {cwd: projectRoot, stdio: ['inherit', output, 'inherit'], env: {...process.env, ...env}});

const backend = start('tsx', ['watch', 'local-backend/server.ts'], {PORT: backendPort}, 'pipe');
const children = [backend];
backend.stdout.pipe(process.stdout);
// It speaks up when it is ready. What keeps it from starting would be lost among the messages of the other.
backend.stdout.once('data', () => {
  const app = start('expo', ['start', '--web', '--port', '8081'], {
    LOCAL_BACKEND_URL: `http://localhost:${backendPort}`,
    EXPO_NO_TELEMETRY: '1',
  });
  app.on('exit', stop);
  children.push(app);
});

const stop = () => children.forEach((child) => child.kill());
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stop);
backend.on('exit', stop);
