import type {Notices, QuestionButton} from './types';

const DIALOG = `width: min(80%, 320px); padding: 24px 24px 12px; border: none; border-radius: 16px;
  box-shadow: 0 8px 32px #0004; color: #1a2732; font: 15px/1.4 NunitoSans-Regular, sans-serif;`;
const TITLE = 'margin: 0 0 8px; font-size: 18px;';
const BUTTONS = 'display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px; margin-top: 16px;';
const BUTTON = `min-height: 44px; padding: 0 12px; border: none; border-radius: 8px; background: none;
  font: 600 15px NunitoSans-Regular, sans-serif; cursor: pointer;`;
const COLORS = {default: '#10935c', cancel: '#56646f', destructive: '#c62828'};

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: string, content: string | HTMLElement[]) {
  const created = document.createElement(tag);
  created.style.cssText = style;
  created.append(...[content].flat());
  return created;
}

export const showDialog: Notices['ask'] = ({title, message, buttons}) => {
  const close = (button: QuestionButton) => {
    dialog.close();
    dialog.remove();
    button.onPress?.();
  };

  const drawnButtons = buttons.map((button) => {
    const drawn = element('button', `${BUTTON} color: ${COLORS[button.style ?? 'default']}`, button.text);
    drawn.onclick = () => close(button);
    return drawn;
  });
  const dialog = element('dialog', DIALOG, [
    ...(title ? [element('h2', TITLE, title)] : []),
    ...(message ? [element('p', 'margin: 0', message)] : []),
    element('div', BUTTONS, drawnButtons),
  ]);
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title || (message ?? ''));

  dialog.oncancel = (event) => {
    // Escape stands for the button that changes nothing; without one the question wants an answer.
    event.preventDefault();
    const cancel = buttons.find(({style}) => style === 'cancel');
    if (cancel) close(cancel);
  };
  document.body.append(dialog);
  dialog.showModal();
};
