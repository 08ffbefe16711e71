/** @jest-environment jsdom */
import {keepPageAboveKeyboard} from './keepPageAboveKeyboard.web';

// An empty `page` means that both styles are cleared. The page is 844 high, so 508 counts as
// covered, but 422 at a scale of 2 is only zoomed in.
it.each([
  {what: 'Safari lays its keyboard over the page', seen: {height: 508, pageTop: 200}, page: [508, 200]},
  {what: 'another browser makes the page smaller', seen: {height: 844}, page: []},
  {what: 'the user looks closer', seen: {height: 422, scale: 2, pageTop: 100}, page: []},
  {what: 'a phone lies on its side', seen: {height: 508}, isUpright: false, page: []},
])('gives the page the right place when $what', ({seen, isUpright = true, page: [height, top]}) => {
  jest.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(844);
  // A real `EventTarget`, so that the listeners can be added and called.
  const visualViewport = Object.assign(new EventTarget(), {scale: 1, pageTop: 0}, seen);
  Object.assign(window, {visualViewport, matchMedia: () => ({matches: isUpright})});
  keepPageAboveKeyboard();
  visualViewport.dispatchEvent(new Event('resize'));

  // The body is shared by all cases, so the later ones also show that the first one's styles are
  // taken away.
  const {style} = document.body;
  expect([style.height, style.transform]).toEqual(height ? [`${height}px`, `translateY(${top}px)`] : ['', '']);
});
