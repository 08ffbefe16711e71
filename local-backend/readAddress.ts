import type {ChildProcess} from 'node:child_process';

/** Waits until a back end that runs in a process of its own is ready. */
export const readAddress = (server: ChildProcess) =>
  new Promise<string>((resolve, reject) => {
    server.stdout!.on('data', (text) => {
      const [, address] = /ready at (\S+)/.exec(String(text)) ?? [];
      if (address) resolve(address);
    });
    server.on('exit', (code) => reject(new Error(`The back end ended with ${code}`)));
  });
