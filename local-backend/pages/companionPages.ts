/*
 * Draws three small pages: a list of six free tables, a greeting about a card terminal and a
 * store's product list. Texts are picked by language, but the last two pages are fixed to Spanish.
 * Only the table page runs a script, which fills in the store's name from storage or from the
 * surrounding window.
 */
import {html, raw} from 'hono/html';
import {page} from './page';

/**
 * The keys here make up Language, so a new language is one more entry with the same texts.
 */
const texts = {
  es: {tables: 'Mesas', free: 'Libre', menu: 'Catálogo', terminal: 'Compra tu datáfono', hello: 'Hola'},
  pt: {tables: 'Mesas', free: 'Livre', menu: 'Catálogo', terminal: 'Compre sua maquininha', hello: 'Olá'},
};

export type Language = keyof typeof texts;

/**
 * The app writes the store into this page's storage. Where it can't, inside a browser, the page asks
 * the window around it and takes the answer from there alone.
 */
const readStore = raw(`<script>
  const show = (store) => {
    document.querySelector('h2').textContent = store?.name ?? '';
  };
  show(JSON.parse(localStorage.getItem('STORE') ?? 'null'));
  if (parent !== window) {
    addEventListener('message', ({source, origin, data}) => {
      if (source !== parent || new URL(origin).hostname !== location.hostname) return;
      const {type, values} = JSON.parse(data);
      if (type === 'tallimo:values' && values.STORE) show(JSON.parse(values.STORE));
    });
    parent.postMessage('tallimo:ready', '*');
  }
</script>`);

/**
 * The h2 starts empty and readStore, which must come after it, writes the store's name there. With
 * nothing stored it stays blank until the window around the page sends a store.
 */
export const tablesPage = (language: Language) =>
  page(
    texts[language].tables,
    html`<h1>${texts[language].tables}</h1>
      <h2></h2>
      <ul>
        ${[1, 2, 3, 4, 5, 6].map((table) => html`<li>${table}: ${texts[language].free}</li>`)}
      </ul>
      ${readStore}`,
    language,
  );

export const terminalPage = (firstName: string) =>
  page(
    texts.es.terminal,
    html`<h1>${texts.es.terminal}</h1>
      <p>${texts.es.hello} ${firstName}</p>`,
    'es',
  );

interface MenuProduct {
  name: string;
  price: number;
}

export const menuPage = (storeName: string, products: MenuProduct[], currency: Intl.NumberFormat) =>
  page(
    storeName,
    html`<h1>${storeName}</h1>
      <h2>${texts.es.menu}</h2>
      <ul>
        ${products.map(({name, price}) => html`<li>${name}: ${currency.format(price)}</li>`)}
      </ul>`,
    'es',
  );
