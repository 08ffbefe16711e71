/**
 * Marks the page while somebody moves by keyboard, for its ring around the focus. Browsers draw theirs also after
 * typing, as on the page that a typed code opens, and some after each touch.
 */
export function markKeyUse() {
  const page = document.documentElement;
  const mark = ({key, target}: KeyboardEvent) => {
    if (key === 'Tab' || !(target as Element).matches('input, textarea')) page.dataset.keys = '';
  };
  const unmark = () => {
    delete page.dataset.keys;
  };

  document.addEventListener('keydown', mark, true);
  document.addEventListener('pointerdown', unmark, true);
  return () => {
    document.removeEventListener('keydown', mark, true);
    document.removeEventListener('pointerdown', unmark, true);
  };
}
