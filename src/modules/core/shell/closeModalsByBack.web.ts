/** What opened over a page without being a page itself; sheets that are pages lie in the app's own root. */
const OPEN_MODAL = 'dialog[open], body > :not(#root, [inert]) [role="dialog"][aria-modal="true"]';

/** Lets the browser's back button close the open modal, as that of a phone does, instead of leaving the page below it. */
export function closeModalsByBack() {
  const handleNavigation = (event: NavigateEvent) => {
    const modal = [...document.querySelectorAll(OPEN_MODAL)].pop();
    // The app's own steps back are not the user's.
    if (!modal || event.navigationType !== 'traverse' || !event.userInitiated || !event.cancelable) return;
    event.preventDefault();
    modal.dispatchEvent(
      modal instanceof HTMLDialogElement
        ? new Event('cancel', {cancelable: true})
        : new KeyboardEvent('keyup', {key: 'Escape', bubbles: true}),
    );
  };

  // Older browsers have no such events, and leave the page.
  window.navigation?.addEventListener('navigate', handleNavigation);
  return () => window.navigation?.removeEventListener('navigate', handleNavigation);
}
