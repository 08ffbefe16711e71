/*
 * Draws a store's menu: its picture and name, the products grouped by category, and the opening
 * hours. menuPage finds the categories in the products themselves and leaves out missing pictures
 * and descriptions, and the hours when no day has any. For this it relies on html printing nothing
 * for null and false. A second page tells a visitor that the store wasn't found.
 */
import {html} from 'hono/html';
import type {Language} from './companionPage';
import {page} from './page';

/** The days are in the order in which the hours are listed. */
const texts = {
  es: {
    menu: 'Menú',
    catalogue: 'Catálogo',
    others: 'Otros',
    hours: 'Horario de atención',
    until: 'a',
    closed: 'cerrado',
    empty: 'Todavía no hay productos aquí. Vuelve pronto.',
    missing: 'No encontramos este negocio',
    askStore: 'Revisa el enlace o pídele uno nuevo al negocio.',
    days: ['Lunes', 'Martes', 'Miércoles', 'Jueves', 'Viernes', 'Sábado', 'Domingo'],
  },
  pt: {
    menu: 'Menu',
    catalogue: 'Catálogo',
    others: 'Outros',
    hours: 'Horário de atendimento',
    until: 'às',
    closed: 'fechado',
    empty: 'Ainda não há produtos aqui. Volte em breve.',
    missing: 'Não encontramos esta loja',
    askStore: 'Confira o link ou peça um novo à loja.',
    days: ['Segunda', 'Terça', 'Quarta', 'Quinta', 'Sexta', 'Sábado', 'Domingo'],
  },
};

export interface MenuProduct {
  name: string;
  /** As it is written in the store's country. */
  price: string;
  category: string | null;
  description: string | null;
  imageUrl: string | null;
}

interface Day {
  slots: {openTime: string; closeTime: string}[];
}

/**
 * Cuts times such as 08:00:00 to 08:00, so two slots read 08:00 a 12:00, 14:00 a 18:00. Without
 * slots join gives an empty string, and closed takes its place.
 */
const describeSlots = ({slots}: Day, {until, closed}: (typeof texts)[Language]) =>
  slots.map(({openTime, closeTime}) => `${openTime.slice(0, 5)} ${until} ${closeTime.slice(0, 5)}`).join(', ') ||
  closed;

/**
 * min(280px, 100%) keeps a column from growing wider than a narrow list, and pre-line shows the
 * line breaks of a description.
 */
const style = html`<style>
  .menu img { width: 72px; height: 72px; border-radius: 12px; object-fit: cover; }
  .menu ul { display: grid; gap: 12px; grid-template-columns: repeat(auto-fill, minmax(min(280px, 100%), 1fr)); }
  .menu ul, .hours { padding: 0; list-style: none; }
  .menu li { display: flex; gap: 16px; align-items: center; padding: 12px; border-radius: 16px; background: #fff; }
  .menu b, .menu small { display: block; }
  .menu small { white-space: pre-line; color: #565869; }
  .menu span, .head h1 { min-width: 0; overflow-wrap: anywhere; }
  .head h1 { font-size: 1.5rem; line-height: 1.25; }
  .head { display: flex; gap: 16px; align-items: center; }
  .head img { width: 64px; height: 64px; border-radius: 50%; object-fit: cover; }
</style>`;

const drawPicture = (imageUrl: string | null) => imageUrl && html`<img src="${imageUrl}" alt="" loading="lazy" />`;

const drawProduct = ({name, price, description, imageUrl}: MenuProduct) =>
  html`<li>
    ${drawPicture(imageUrl)}
    <span>${name} <b>${price}</b> ${description && html`<small>${description}</small>`}</span>
  </li>`;

/** The products come category by category. */
export function menuPage(
  store: {name: string; imageUrl: string | null; servesFood: boolean},
  products: MenuProduct[],
  week: Day[],
  language: Language,
) {
  const t = texts[language];
  // A Set keeps the order of first appearance, and null counts as a category of its own. Bebidas,
  // null, Bebidas gives [Bebidas, null]: two products under Bebidas, one under others. If null is
  // the only category, category ?? categories.length > 1 is false and the list gets no heading.
  const categories = [...new Set(products.map(({category}) => category))];
  // week has to start on Monday, since the index of a day picks its name from t.days.
  return page(
    store.name,
    html`${style}
      <header class="head">
        ${drawPicture(store.imageUrl)}
        <h1>${store.name}</h1>
      </header>
      <main class="menu">
        <h2>${store.servesFood ? t.menu : t.catalogue}</h2>
        ${products.length === 0 && html`<p>${t.empty}</p>`}
        ${categories.map(
          (category) =>
            html`${(category ?? categories.length > 1) && html`<h3>${category ?? t.others}</h3>`}
              <ul>
                ${products.filter((product) => product.category === category).map(drawProduct)}
              </ul>`,
        )}
      </main>
      ${
        week.some(({slots}) => slots.length > 0) &&
        html`<h2>${t.hours}</h2>
          <ul class="hours">
            ${week.map((day, index) => html`<li>${t.days[index]}: ${describeSlots(day, t)}</li>`)}
          </ul>`
      }`,
    language,
  );
}

/** For a customer whose address is mistyped, or older than the store's present one. */
export function missingMenuPage(language: Language) {
  // Builds the body alone; the status, which the tests expect to be 404, is up to the caller.
  const {missing, askStore} = texts[language];
  return page(
    missing,
    html`<h1>${missing}</h1>
      <p>${askStore}</p>`,
    language,
  );
}
