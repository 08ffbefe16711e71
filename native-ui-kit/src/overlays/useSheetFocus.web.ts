import {useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import type {View} from 'react-native';
import {elementOf} from '../layout/elementOf';

/**
 * Takes the focus to a sheet while it is shown and then back to where it was. The escape key calls `onClose`.
 * The view that gets the reference also needs `tabIndex={-1}`.
 */
export function useSheetFocus(onClose?: () => void) {
  const sheetRef = useRef<View>(null);
  // Read while drawing, as a field of the sheet may take the focus as soon as it is there.
  const [opener] = useState(() => document.activeElement);

  const answerEscape = useEffectEvent((event: KeyboardEvent) => {
    if (event.key !== 'Escape' || !onClose) return;
    // Not for a sheet below this one too.
    event.stopPropagation();
    onClose();
  });

  // Before the sheet is seen, so that no key is lost.
  useLayoutEffect(() => {
    const sheet = elementOf(sheetRef.current);
    const answer = (event: KeyboardEvent) => answerEscape(event);
    if (!sheet.contains(document.activeElement)) sheet.focus({preventScroll: true});
    nameDialog(sheet);
    sheet.addEventListener('keyup', answer);
    return () => sheet.removeEventListener('keyup', answer);
  }, []);

  // After the sheet has gone, which leaves the focus to nobody, unless something else took it.
  useEffect(
    () => () => {
      if (document.activeElement === document.body) (opener as HTMLElement | null)?.focus({preventScroll: true});
    },
    [opener],
  );

  return sheetRef;
}

/** A dialog that its caller gave no name is called by its first line. */
function nameDialog(sheet: HTMLElement) {
  const dialog = sheet.closest('[aria-modal]');
  if (!dialog || dialog.hasAttribute('aria-label')) return;
  const [firstLine] = sheet.innerText.trim().split('\n');
  if (firstLine) dialog.setAttribute('aria-label', firstLine);
}
