import type {ProtectedStorage} from './types';

// Whatever a browser keeps on disk, any script of the page can read.
const values = new Map<string, string>();

export const protectedStorage: ProtectedStorage = {
  get: async (name) => values.get(name) ?? null,
  async set(name, value) {
    values.set(name, value);
  },
  async remove(name) {
    values.delete(name);
  },
};
