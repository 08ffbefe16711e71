import {createEventQueue} from '../shared/createEventQueue';
import type {CrashLog} from './types';

const queue = createEventQueue('crash-log');
let userId: string | null = null;
let attributes: Record<string, string> = {};

export const crashLog: CrashLog = {
  recordError(error) {
    const {name, message, stack} = error instanceof Error ? error : new Error(String(error));
    queue.add({name, parameters: {message, stack, ...attributes}, userId});
  },
  async setUserId(id) {
    userId = id;
  },
  async setAttributes(values) {
    attributes = {...attributes, ...values};
  },
  async forgetUser() {
    userId = null;
    attributes = {};
  },
};
