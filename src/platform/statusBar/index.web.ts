import type {StatusBar} from './types';

export const statusBar: StatusBar = {
  set({backgroundColor}) {
    const tag = document.querySelector('meta[name="theme-color"]') ?? document.createElement('meta');
    tag.setAttribute('name', 'theme-color');
    tag.setAttribute('content', backgroundColor);
    document.head.append(tag);
  },
};
