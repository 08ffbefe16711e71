import {spawn} from 'node:child_process';
import {fileURLToPath} from 'node:url';

export const projectRoot = fileURLToPath(new URL('../..', import.meta.url));

const quietExpo = {EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1'};

/** Runs a program to its end and gives what it printed; nothing reaches the screen. */
export function run(command, args, {env, cwd = projectRoot} = {}) {
  return new Promise((resolve) => {
    const child = spawn(command, args, {cwd, env: {...process.env, ...env}, stdio: ['ignore', 'pipe', 'pipe']});
    let output = '';
    child.stdout.on('data', (text) => (output += text));
    child.stderr.on('data', (text) => (output += text));
    child.on('error', (error) => resolve({ok: false, output: String(error)}));
    child.on('close', (code) => resolve({ok: code === 0, output}));
  });
}

export async function runOrExit(command, args, options) {
  const {ok, output} = await run(command, args, options);
  if (ok) return output;
  console.error(output);
  process.exit(1);
}

/** A program that came with the packages, as `node_modules/.bin` has it. */
export function tool(name) {
  return fileURLToPath(new URL(`../../node_modules/.bin/${name}`, import.meta.url));
}

export function expo(args, {env, cwd} = {}) {
  return run(tool('expo'), args, {cwd, env: {...quietExpo, ...env}});
}
