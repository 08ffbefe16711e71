/*
 * Draws a sample offer of a card terminal in two sections, of which one is visible at a time. The
 * address decides which: show reads the path, hides the other section and reports the path to the
 * surrounding app. Pressing the order button only changes the address; no order is sent.
 */
import {html, raw} from 'hono/html';
import {companionPage, type Language} from './companionPage';

const texts = {
  es: {
    title: 'Recibe pagos con tarjeta',
    greeting: 'Hola',
    text: 'Esta es una página de ejemplo. Quien publique la app ofrece aquí sus datáfonos.',
    order: 'Quiero un datáfono',
    done: 'Gracias. En este ejemplo no se pide ni se cobra nada.',
    back: 'Volver a Mi Dinero',
  },
  pt: {
    title: 'Receba pagamentos com cartão',
    greeting: 'Olá',
    text: 'Esta é uma página de exemplo. Quem publicar o aplicativo oferece aqui as suas maquininhas.',
    order: 'Quero uma maquininha',
    done: 'Obrigado. Neste exemplo nada é pedido nem cobrado.',
    back: 'Voltar a Mi Dinero',
  },
};

/** The app around the page hears of every step, and when the buyer wants to go back to it. */
const script = raw(`<script>
  const tellApp = (text) => {
    if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text);
    else if (parent !== window) parent.postMessage(text, '*');
  };
  const [order, done] = document.querySelectorAll('section');
  const show = () => {
    const isDone = location.pathname.endsWith('/done');
    order.hidden = isDone;
    done.hidden = !isDone;
    tellApp('navigate|' + location.pathname);
  };
  order.querySelector('button').onclick = () => {
    history.pushState(null, '', '/dataphone/done');
    show();
  };
  done.querySelector('button').onclick = () => tellApp('buy_finished_login');
  onpopstate = show;
  show();
</script>`);

/** Where a store buys a card terminal. */
export function terminalPage(language: Language, firstName: string) {
  const t = texts[language];

  // The script takes the first section as order and the second as done, so they must keep this
  // sequence. pushState fires no popstate, which is why the click calls show itself, while the
  // browser's back button reaches it through onpopstate. An empty firstName drops the whole
  // greeting; Luz gives "Hola, Luz. " before the text.
  return companionPage(
    t.title,
    html`<h1>${t.title}</h1>
      <section>
        <p>${firstName && `${t.greeting}, ${firstName}. `}${t.text}</p>
        <button class="main">${t.order}</button>
      </section>
      <section hidden>
        <p role="status">${t.done}</p>
        <button class="main">${t.back}</button>
      </section>
      ${script}`,
    language,
  );
}
