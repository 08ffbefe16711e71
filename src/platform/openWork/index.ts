import type {OpenWork} from './types';

/** A phone runs the app once. */
export const openWork: OpenWork = {
  begin: () => () => {},
  isRunningElsewhere: async () => false,
};
