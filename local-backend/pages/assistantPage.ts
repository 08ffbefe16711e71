/*
 * Draws a chat whose questions are ready-made buttons and whose answers are already in the page.
 * Each button carries its answer in data-answer; a press copies question and answer into the log
 * and removes the button, so nothing is fetched and a question can be asked once per page load.
 */
import {html, raw} from 'hono/html';
import {companionPage, type Language} from './companionPage';

/**
 * A key under answers is both the button's label and the question shown in the log, and the
 * buttons keep the order of the keys.
 */
const texts = {
  es: {
    title: 'Plan de negocio',
    greeting: '¿En qué te ayudo hoy?',
    answers: {
      '¿Cómo vendo más?':
        'Mira en tus estadísticas qué productos se venden más y ponlos a la vista. Un combo con ellos sube cada venta.',
      '¿Qué compro primero?':
        'Empieza por lo que se agota en menos de una semana. En el inventario ves cuánto te queda de cada producto.',
      '¿Cómo cobro lo que me deben?':
        'Abre Deudas, elige a tu cliente y envíale un recordatorio. Un mensaje amable y a tiempo es el que mejor funciona.',
    },
  },
  pt: {
    title: 'Plano de negócio',
    greeting: 'Como posso ajudar hoje?',
    answers: {
      'Como vendo mais?':
        'Veja nas estatísticas quais produtos vendem mais e deixe-os à vista. Um combo com eles aumenta cada venda.',
      'O que compro primeiro?':
        'Comece pelo que acaba em menos de uma semana. No inventário você vê quanto resta de cada produto.',
      'Como cobro o que me devem?':
        'Abra Dívidas, escolha o cliente e envie um lembrete. Uma mensagem gentil e na hora certa é a que mais funciona.',
    },
  },
};

const style = raw(`<style>
  .said { width: fit-content; max-width: 85%; margin: 12px 0; padding: 12px 16px; border-radius: 16px;
    background: #f3f5f7; }
  .asked { margin-left: auto; background: #fff1c2; }
  nav { display: flex; flex-wrap: wrap; gap: 8px; margin-top: 24px; }
</style>`);

/**
 * The question has to be logged before its answer, as append adds to the end. Both go in as
 * textContent, so markup in them would show as plain characters.
 */
const script = raw(`<script>
  const say = (textContent, className) =>
    document.querySelector('[role=log]').append(Object.assign(document.createElement('div'), {textContent, className}));

  document.querySelectorAll('button').forEach((button) => {
    button.onclick = () => {
      say(button.textContent, 'said asked');
      say(button.dataset.answer, 'said');
      button.remove();
    };
  });
</script>`);

/** The address names a user, but anybody can write any name there: the page shows nothing personal. */
export function assistantPage(language: Language) {
  const {title, greeting, answers} = texts[language];

  // The script stands last because it looks for the buttons at once.
  return companionPage(
    title,
    html`${style}
      <div role="log"><div class="said">${greeting}</div></div>
      <nav>
        ${Object.entries(answers).map(([question, answer]) => html`<button data-answer="${answer}">${question}</button>`)}
      </nav>
      ${script}`,
    language,
  );
}
