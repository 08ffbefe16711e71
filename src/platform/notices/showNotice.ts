import type {Notices} from './types';

const SHOWN_MS = {SHORT: 2_000, LONG: 3_500};
const PLACES = {TOP: 'top: 64px', CENTER: 'top: 45%', BOTTOM: 'bottom: 96px'};

const STYLE = `position: fixed; left: 50%; transform: translateX(-50%); z-index: 2147483647; width: max-content;
  max-width: 80%; padding: 10px 18px; border-radius: 20px; background: #323232e6; color: #fff;
  font: 14px NunitoSans-Regular, sans-serif; text-align: center; pointer-events: none;`;

let notice: HTMLElement | undefined;
let timer: ReturnType<typeof setTimeout>;

export const showNotice: Notices['show'] = (text, {length = 'SHORT', position = 'BOTTOM'} = {}) => {
  notice ??= document.body.appendChild(Object.assign(document.createElement('div'), {role: 'status'}));
  notice.style.cssText = `${STYLE} ${PLACES[position]}`;
  notice.textContent = text;

  clearTimeout(timer);
  timer = setTimeout(() => {
    notice?.remove();
    notice = undefined;
  }, SHOWN_MS[length]);
};
