/** @jest-environment jsdom */
import {closeModalBeforePage} from './closeModalsByBack.web';

it('closes a modal when the browser has gone back, and keeps the page below it', () => {
  document.body.innerHTML = '<div id="root"></div><div><div aria-modal="true"><button></button></div></div>';
  const button = document.querySelector('button')!;
  button.focus();
  const keys: string[] = [];
  button.addEventListener('keyup', ({key}) => keys.push(key));
  const leave = {preventDefault: jest.fn()};

  // The app's own step.
  closeModalBeforePage(leave);
  expect([keys, leave.preventDefault.mock.calls]).toEqual([[], []]);

  window.addEventListener('popstate', () => closeModalBeforePage(leave));
  window.dispatchEvent(new PopStateEvent('popstate'));
  expect(keys).toEqual(['Escape']);
  expect(leave.preventDefault).toHaveBeenCalledTimes(1);

  document.querySelector('[aria-modal]')!.remove();
  window.dispatchEvent(new PopStateEvent('popstate'));
  expect(leave.preventDefault).toHaveBeenCalledTimes(1);
});
