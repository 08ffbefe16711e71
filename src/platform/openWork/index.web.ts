import type {OpenWork} from './types';

const toLock = (name: string) => `open-work:${name}`;

/** The browser frees a page's locks when it is closed, reloaded or ended. */
export const openWork: OpenWork = {
  begin(name) {
    let end = () => {};
    const ended = new Promise<void>((resolve) => (end = resolve));
    void navigator.locks?.request(toLock(name), () => ended);
    return end;
  },
  async isRunningElsewhere(name) {
    // Without locks nobody can tell; the other page may well be at it.
    if (!navigator.locks) return true;
    const {held = []} = await navigator.locks.query();
    return held.some((lock) => lock.name === toLock(name));
  },
};
