import {html, raw} from 'hono/html';
import {companionPage, type Language} from './companionPage';

const texts = {
  es: {
    title: 'Recibe pagos con tarjeta',
    greeting: 'Hola',
    text: 'Esta es una página de ejemplo. Quien publique la app ofrece aquí sus datáfonos.',
    order: 'Quiero un datáfono',
    done: 'Gracias. En este ejemplo no se pide ni se cobra nada.',
  },
  pt: {
    title: 'Receba pagamentos com cartão',
    greeting: 'Olá',
    text: 'Esta é uma página de exemplo. Quem publicar o aplicativo oferece aqui as suas maquininhas.',
    order: 'Quero uma maquininha',
    done: 'Obrigado. Neste exemplo nada é pedido nem cobrado.',
  },
};

const script = ({done}: (typeof texts)[Language]) =>
  raw(`<script>
  document.querySelector('button').onclick = ({target}) => {
    target.outerHTML = '<p role="status">${done}</p>';
  };
</script>`);

/** Where a store buys a card terminal. */
export function terminalPage(language: Language, firstName: string) {
  const t = texts[language];

  return companionPage(
    t.title,
    html`<h1>${t.title}</h1>
      <p>${firstName && `${t.greeting}, ${firstName}. `}${t.text}</p>
      <button class="main">${t.order}</button>
      ${script(t)}`,
    language,
  );
}
