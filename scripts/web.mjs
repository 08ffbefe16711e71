import {spawn} from 'node:child_process';
import {installPackages} from './lib/install.mjs';
import {projectRoot, tool} from './lib/run.mjs';

await installPackages();

const backendPort = process.env.PORT ?? '8080';
const start = (name, args, env) =>
  spawn(tool(name), args, {cwd: projectRoot, stdio: 'inherit', env: {...process.env, ...env}});

const children = [
  start('tsx', ['watch', 'local-backend/server.ts'], {PORT: backendPort}),
  start('expo', ['start', '--web', '--port', '8081'], {
    LOCAL_BACKEND_URL: `http://localhost:${backendPort}`,
    EXPO_NO_TELEMETRY: '1',
  }),
];

const stop = () => children.forEach((child) => child.kill());
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stop);
children.forEach((child) => child.on('exit', stop));
