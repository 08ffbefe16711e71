import {html} from 'hono/html';
import {page} from './page';

interface MenuProduct {
  name: string;
  /** As it is written in the store's country. */
  price: string;
  category: string | null;
  imageUrl: string | null;
}

interface Day {
  slots: {openTime: string; closeTime: string}[];
}

/** In the order in which the hours are listed. */
const weekdays = ['Lunes', 'Martes', 'Miércoles', 'Jueves', 'Viernes', 'Sábado', 'Domingo'];

const describeSlots = ({slots}: Day) =>
  slots.map(({openTime, closeTime}) => `${openTime.slice(0, 5)} a ${closeTime.slice(0, 5)}`).join(', ') || 'cerrado';

const style = html`<style>
  .menu img { width: 72px; height: 72px; border-radius: 12px; object-fit: cover; }
  .menu ul { display: grid; gap: 12px; grid-template-columns: repeat(auto-fill, minmax(280px, 1fr)); }
  .menu ul, .hours { padding: 0; list-style: none; }
  .menu li { display: flex; gap: 16px; align-items: center; padding: 12px; border-radius: 16px; background: #fff; }
  .menu b { display: block; }
  .head { display: flex; gap: 16px; align-items: center; }
  .head img { width: 64px; height: 64px; border-radius: 50%; object-fit: cover; }
</style>`;

const drawPicture = (imageUrl: string | null) => imageUrl && html`<img src="${imageUrl}" alt="" loading="lazy" />`;

const drawProduct = ({name, price, imageUrl}: MenuProduct) =>
  html`<li>
    ${drawPicture(imageUrl)}
    <span>${name} <b>${price}</b></span>
  </li>`;

/** The products come category by category. */
export function menuPage(store: {name: string; imageUrl: string | null}, products: MenuProduct[], week: Day[]) {
  const categories = [...new Set(products.map(({category}) => category))];
  return page(
    store.name,
    html`${style}
      <header class="head">
        ${drawPicture(store.imageUrl)}
        <h1>${store.name}</h1>
      </header>
      <main class="menu">
        <h2>Catálogo</h2>
        ${categories.map(
          (category) =>
            html`${category && html`<h3>${category}</h3>`}
              <ul>
                ${products.filter((product) => product.category === category).map(drawProduct)}
              </ul>`,
        )}
      </main>
      ${
        week.some(({slots}) => slots.length > 0) &&
        html`<h2>Horario de atención</h2>
          <ul class="hours">
            ${week.map((day, index) => html`<li>${weekdays[index]}: ${describeSlots(day)}</li>`)}
          </ul>`
      }`,
    'es',
  );
}
