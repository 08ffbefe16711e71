/*
 * Draws a sample credit page with one button, which a press replaces with a thank-you text;
 * nothing is sent.
 */
import {html, raw} from 'hono/html';
import {companionPage, type Language} from './companionPage';

/**
 * done is placed unescaped between single quotes in the page's script, so an apostrophe or a line
 * break in it would stop the script from parsing.
 */
const texts = {
  es: {
    title: 'Solicita tu crédito',
    text: 'Esta es una página de ejemplo. Quien publique la app enlaza aquí el formulario de su aliado.',
    apply: 'Enviar solicitud',
    done: 'Gracias. En este ejemplo no se pide ni se presta nada.',
  },
  pt: {
    title: 'Solicite seu crédito',
    text: 'Esta é uma página de exemplo. Quem publicar o aplicativo liga aqui o formulário do seu parceiro.',
    apply: 'Enviar solicitação',
    done: 'Obrigado. Neste exemplo nada é pedido nem emprestado.',
  },
};

/** Where a store applies for a credit. */
export function creditPage(language: Language) {
  const t = texts[language];

  return companionPage(
    t.title,
    html`<h1>${t.title}</h1>
      <p>${t.text}</p>
      <button class="main">${t.apply}</button>
      ${raw(`<script>
        document.querySelector('button').onclick = ({target}) => {
          target.outerHTML = '<p role="status">${t.done}</p>';
        };
      </script>`)}`,
    language,
  );
}
