/**
 * Measures a text of the browser, and again whenever its room or its letters may be others. Nothing can be measured while
 * it is hidden, so then it is done when it comes back. Gives the end of it.
 */
export function keepMeasured(element: Element, measure: () => void) {
  const shown = new IntersectionObserver(([entry]) => entry?.isIntersecting && measureNow());
  const measureNow = () => {
    const isHidden = element.getBoundingClientRect().width === 0;
    if (isHidden) return shown.observe(element);
    shown.disconnect();
    measure();
  };
  measureNow();

  window.addEventListener('resize', measureNow);
  // A face that is still being fetched is drawn in another width first.
  document.fonts.addEventListener('loadingdone', measureNow);
  return () => {
    window.removeEventListener('resize', measureNow);
    document.fonts.removeEventListener('loadingdone', measureNow);
    shown.disconnect();
  };
}
