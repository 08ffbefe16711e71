import {html} from 'hono/html';
import {page} from './page';

interface MenuProduct {
  name: string;
  price: number;
}

interface Day {
  slots: {openTime: string; closeTime: string}[];
}

/** In the order in which the hours are listed. */
const weekdays = ['Lunes', 'Martes', 'Miércoles', 'Jueves', 'Viernes', 'Sábado', 'Domingo'];

const describeSlots = ({slots}: Day) =>
  slots.map(({openTime, closeTime}) => `${openTime.slice(0, 5)} a ${closeTime.slice(0, 5)}`).join(', ') || 'cerrado';

export const menuPage = (storeName: string, products: MenuProduct[], currency: Intl.NumberFormat, week: Day[]) =>
  page(
    storeName,
    html`<h1>${storeName}</h1>
      <h2>Catálogo</h2>
      <ul>
        ${products.map(({name, price}) => html`<li>${name}: ${currency.format(price)}</li>`)}
      </ul>
      ${
        week.some(({slots}) => slots.length > 0) &&
        html`<h2>Horario de atención</h2>
          <ul>
            ${week.map((day, index) => html`<li>${weekdays[index]}: ${describeSlots(day)}</li>`)}
          </ul>`
      }`,
    'es',
  );
