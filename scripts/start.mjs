import {spawn} from 'node:child_process';
import {installPackages} from './lib/install.mjs';
import {projectRoot, tool} from './lib/run.mjs';
import {buildWebApp} from './lib/webBuild.mjs';

await installPackages();

const build = await buildWebApp();
if (!build.ok) {
  console.error(build.output);
  process.exit(1);
}

// The back end says itself when the address answers.
const server = spawn(tool('tsx'), ['local-backend/server.ts'], {cwd: projectRoot, stdio: 'inherit'});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));
server.on('exit', (code) => process.exit(code ?? 0));
