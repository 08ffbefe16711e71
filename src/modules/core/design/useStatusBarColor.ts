import {useEffect} from 'react';
import {statusBar} from '@/platform/statusBar';

const wanted: {color: string}[] = [];

const showLatest = () => statusBar.set({backgroundColor: wanted.at(-1)?.color ?? 'transparent', content: 'dark'});

/** Colours the status bar like the banner below it, for as long as that is shown. */
export function useStatusBarColor(color: string | undefined) {
  useEffect(() => {
    if (!color) return;
    const wish = {color};
    wanted.push(wish);
    showLatest();

    return () => {
      wanted.splice(wanted.indexOf(wish), 1);
      showLatest();
    };
  }, [color]);
}
