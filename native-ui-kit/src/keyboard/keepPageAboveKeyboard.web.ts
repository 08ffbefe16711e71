/**
 * Safari neither makes the page smaller for its keyboard nor keeps it in place, so the page follows the part that is
 * left to see. Where it scrolls as a whole, as on a phone on its side, Safari's own way does.
 */
export function keepPageAboveKeyboard() {
  const {visualViewport: seen} = window;
  const {body, documentElement: page} = document;

  const follow = () => {
    if (!seen) return;
    const isCovered = seen.scale === 1 && seen.height < page.clientHeight - 1;
    const isFollowing = isCovered && matchMedia('(orientation: portrait)').matches;
    body.style.height = isFollowing ? `${seen.height}px` : '';
    // It also makes what is fixed, such as a sheet, stand in the page and not in the window.
    body.style.transform = isFollowing ? `translateY(${seen.pageTop}px)` : '';
  };
  seen?.addEventListener('resize', follow);
  seen?.addEventListener('scroll', follow);
}
