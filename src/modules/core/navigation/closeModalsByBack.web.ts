/** What opened over a page without being a page itself; sheets that are pages lie in the app's own root. */
const OPEN_MODAL = 'dialog[open], body > :not(#root, [inert]) [aria-modal="true"]';

const findOpenModal = () => [...document.querySelectorAll(OPEN_MODAL)].pop();

function closeModal(modal: Element) {
  if (modal instanceof HTMLDialogElement) {
    modal.dispatchEvent(new Event('cancel', {cancelable: true}));
    return;
  }
  // What has the focus hears the key even while the modal still moves in.
  const {activeElement} = document;
  const target = modal.contains(activeElement) ? activeElement : modal;
  target?.dispatchEvent(new KeyboardEvent('keyup', {key: 'Escape', bubbles: true}));
}

/** Lets the browser's back button close the open modal, as that of a phone does, instead of leaving the page below it. */
export function closeModalsByBack() {
  const handleNavigation = (event: NavigateEvent) => {
    const modal = findOpenModal();
    // The app's own steps back are not the user's.
    if (!modal || event.navigationType !== 'traverse' || !event.userInitiated || !event.cancelable) return;
    event.preventDefault();
    closeModal(modal);
  };

  window.navigation?.addEventListener('navigate', handleNavigation);
  return () => window.navigation?.removeEventListener('navigate', handleNavigation);
}

/** The same in older browsers, which tell only once they have gone back and the page is about to follow. */
export function closeModalBeforePage(event: {preventDefault: () => void}) {
  const modal = window.event instanceof PopStateEvent ? findOpenModal() : undefined;
  if (!modal) return;
  event.preventDefault();
  closeModal(modal);
}
