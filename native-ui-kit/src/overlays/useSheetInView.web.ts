import {useEffect, type RefObject} from 'react';
import type {View} from 'react-native';
import {elementOf} from '../layout/elementOf';

/** A low window scrolls as a whole, and a sheet that is a page of the stack opens at the lower end of that. */
export function useSheetInView(sheetRef: RefObject<View | null>) {
  useEffect(() => {
    const sheet = elementOf(sheetRef.current);
    const app = sheet.closest<HTMLElement>('#root');
    // A modal lies in the window.
    if (!app) return;

    let top: number | undefined;
    // It answers once the sheet has its height, and the page below has noted how far it was scrolled.
    const observer = new ResizeObserver(() => {
      const hasScrolled = top !== undefined && window.scrollY !== top;
      if (hasScrolled) return observer.disconnect();
      // The document is higher than the app while the sheet slides in.
      window.scrollTo(0, app.offsetHeight - Math.max(sheet.offsetHeight, window.innerHeight));
      top = window.scrollY;
    });
    observer.observe(sheet);
    return () => observer.disconnect();
  }, [sheetRef]);
}
