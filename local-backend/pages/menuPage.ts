import {html} from 'hono/html';
import {page} from './page';

interface MenuProduct {
  name: string;
  price: number;
}

export const menuPage = (storeName: string, products: MenuProduct[], currency: Intl.NumberFormat) =>
  page(
    storeName,
    html`<h1>${storeName}</h1>
      <h2>Catálogo</h2>
      <ul>
        ${products.map(({name, price}) => html`<li>${name}: ${currency.format(price)}</li>`)}
      </ul>`,
    'es',
  );
