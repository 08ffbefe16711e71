/** @jest-environment jsdom */
import {answerKeys} from './answerKeys.web';

/**
 * Both tabs and all radio buttons but the disabled one begin with a `tabindex` of 0, so a group
 * has several stops until the tab key is handled. The group in the dialog has no chosen part,
 * which tests the fallback to its first.
 */
const PAGE = `
  <button>before</button>
  <div role="radiogroup">
    <div role="radio" aria-checked="false" tabindex="0">paid</div>
    <div role="radio" aria-disabled="true" tabindex="-1">free</div>
    <div role="radio" aria-checked="true" tabindex="0">debt</div>
  </div>
  <div role="tablist">
    <div role="tab" aria-selected="true" tabindex="0">sales</div>
    <div role="tab" aria-selected="false" tabindex="0">expenses</div>
  </div>
  <div role="checkbox" tabindex="0">terms</div>
  <div role="dialog" aria-modal="true" tabindex="-1">sheet
    <button>close</button>
    <input aria-label="name" />
    <div role="radiogroup">
      <div role="radio" tabindex="0">food</div>
      <div role="radio" tabindex="0">drinks</div>
    </div>
    <button>save</button>
  </div>`;

/**
 * Goes by the label or else by the first child's text alone, so "sheet" finds the dialog itself in
 * spite of all the text within it.
 */
const find = (text: string) =>
  [...document.querySelectorAll<HTMLElement>('[tabindex], button, input')].find(
    (element) => (element.getAttribute('aria-label') ?? element.firstChild?.textContent?.trim()) === text,
  ) as HTMLElement;

// Once is enough: the listener sits on the document, which stays while each test replaces the
// content of the body.
beforeAll(() => {
  answerKeys();
  // Nothing is laid out here, so everything counts as shown.
  HTMLElement.prototype.getClientRects = () => [{}] as unknown as DOMRectList;
});

// Down from "paid" skips the disabled "free", and down from "debt" goes round to "paid". Tabs
// don't go round, so the last one leaves the key to the browser. "drinks" gets the focus without a
// press because it stands in a modal dialog. Tab is only taken over at the dialog's ends; from
// "close" there are more stops ahead.
it.each([
  {key: ' ', on: 'terms', presses: 'terms'},
  {key: ' ', on: 'paid', presses: 'paid'},
  {key: ' ', on: 'expenses', presses: 'expenses'},
  {key: ' ', on: 'name', leaves: true},
  {key: 'ArrowDown', on: 'paid', presses: 'debt', focuses: 'debt'},
  {key: 'ArrowDown', on: 'debt', presses: 'paid', focuses: 'paid'},
  {key: 'ArrowDown', on: 'food', focuses: 'drinks'},
  {key: 'ArrowRight', on: 'sales', focuses: 'expenses'},
  {key: 'ArrowRight', on: 'expenses', leaves: true},
  {key: 'ArrowRight', on: 'name', leaves: true},
  {key: 'Tab', on: 'save', focuses: 'close'},
  {key: 'Tab', on: 'close', leaves: true},
  {key: 'Shift+Tab', on: 'sheet', focuses: 'save'},
])('answers "$key" on $on', ({key, on, presses, focuses = on, leaves = false}) => {
  document.body.innerHTML = PAGE;
  const pressed: (string | null)[] = [];
  document.body.addEventListener('click', ({target}) => pressed.push((target as Element).textContent), {once: true});
  find(on).focus();

  // `dispatchEvent` gives false once a handler has called `preventDefault`, which works only on a
  // cancelable event. True therefore means that the key was left to the browser.
  const isFree = find(on).dispatchEvent(
    new KeyboardEvent('keydown', {
      key: key.replace('Shift+', ''),
      shiftKey: key.startsWith('Shift'),
      bubbles: true,
      cancelable: true,
    }),
  );
  expect({pressed, focused: document.activeElement, isFree}).toEqual({
    pressed: presses ? [presses] : [],
    focused: find(focuses),
    isFree: leaves,
  });
});

// The focus is in none of the groups here, as a focused part would come before the chosen one.
// "debt" is checked, "sales" is selected and "food" is merely first.
it('lets the tab key stop once in each group, at the chosen part', () => {
  document.body.innerHTML = PAGE;
  find('before').dispatchEvent(new KeyboardEvent('keydown', {key: 'Tab', bubbles: true}));
  const stops = [...document.querySelectorAll<HTMLElement>('[role=radio], [role=tab]')].filter(
    ({tabIndex}) => tabIndex >= 0,
  );
  expect(stops).toEqual([find('debt'), find('sales'), find('food')]);
});
