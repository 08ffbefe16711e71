/*
 * Draws eight tables as buttons and keeps in localStorage which ones are taken. A press takes a
 * free table; on a taken one it opens a dialog to charge, free or leave it. Separately, the script
 * obtains the store and the user's token through bridge, and puts the store's name in the heading
 * and the user's first name in the line below. The tables work without waiting for these values.
 */
import {html, raw} from 'hono/html';
import {companionPage, type Language} from './companionPage';

/**
 * free, taken, table and servedBy are placed unescaped between single quotes in the script, so an
 * apostrophe in one of them would break it.
 */
const texts = {
  es: {
    title: 'Mesas',
    table: 'Mesa',
    servedBy: 'Atiende',
    free: 'Libre',
    taken: 'Ocupada',
    charge: 'Cobrar',
    clear: 'Liberar mesa',
    close: 'Cerrar',
  },
  pt: {
    title: 'Mesas',
    table: 'Mesa',
    servedBy: 'Atendimento',
    free: 'Livre',
    taken: 'Ocupada',
    charge: 'Cobrar',
    clear: 'Liberar mesa',
    close: 'Fechar',
  },
};

/**
 * The colour of a taken table follows aria-pressed, which draw sets, so the look and the announced
 * state can't drift apart.
 */
const style = raw(`<style>
  .tables { display: grid; grid-template-columns: 1fr 1fr; gap: 12px; }
  .tables button { padding: 20px 12px; text-align: left; }
  .tables b { display: block; font-size: 18px; }
  .tables [aria-pressed="true"] { border-color: #fed74d; background: #fff1c2; }
  dialog { width: 100%; max-width: 480px; margin: auto auto 0; padding: 24px 16px; border: 0;
    border-radius: 24px 24px 0 0; box-sizing: border-box; }
  dialog::backdrop { background: #0008; }
  dialog button { display: block; width: 100%; margin-top: 12px; }
  h2 { margin: 0; font-size: 18px; }
</style>`);

/**
 * How the page and the app around it speak. A phone's app writes cookie and storage itself; in a
 * browser the page asks the window around it for them, and takes the answer from there alone.
 */
const bridge = `
  const tellApp = (message) => {
    const text = JSON.stringify(message);
    if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text);
    else parent.postMessage(text, '*');
  };
  const readValues = () => new Promise((resolve) => {
    if (parent === window) {
      const [, USER_TOKEN] = document.cookie.match(/USER_TOKEN=([^;]+)/) ?? [];
      return resolve({STORE: localStorage.getItem('STORE'), USER_TOKEN});
    }
    addEventListener('message', ({source, origin, data}) => {
      if (source !== parent || new URL(origin).hostname !== location.hostname) return;
      const {type, values} = JSON.parse(data);
      if (type === 'tallimo:values') resolve(values);
    });
    parent.postMessage('tallimo:ready', '*');
  });`;

/**
 * takenTables holds table numbers; with nothing stored JSON.parse gives null, and so an empty set.
 * returnValue is cleared before showModal because closing with Escape leaves it as it was: after
 * an earlier clear, Escape would otherwise free the next table. A non-empty value frees the table,
 * and charge also sends the app a navigation message. In readValues the listener is added before
 * tallimo:ready is posted, so the answer can't come too early.
 */
const script = ({free, taken, table, servedBy}: (typeof texts)[Language]) =>
  raw(`<script>
  ${bridge}
  const key = 'tables of ' + location.pathname;
  const takenTables = new Set(JSON.parse(localStorage.getItem(key)));
  const buttons = document.querySelectorAll('.tables button');
  const dialog = document.querySelector('dialog');
  let chosen;

  const draw = () => buttons.forEach((button, index) => {
    const isTaken = takenTables.has(index + 1);
    button.setAttribute('aria-pressed', isTaken);
    button.querySelector('span').textContent = isTaken ? '${taken}' : '${free}';
  });
  const setTaken = (isTaken) => {
    if (isTaken) takenTables.add(chosen);
    else takenTables.delete(chosen);
    localStorage.setItem(key, JSON.stringify([...takenTables]));
    draw();
  };

  buttons.forEach((button, index) => {
    button.onclick = () => {
      chosen = index + 1;
      if (!takenTables.has(chosen)) return setTaken(true);
      dialog.querySelector('h2').textContent = '${table} ' + chosen;
      dialog.returnValue = '';
      dialog.showModal();
    };
  });
  dialog.onclose = () => {
    if (dialog.returnValue) setTaken(false);
    if (dialog.returnValue === 'charge') {
      tellApp({type: 'navigation', method: 'navigate', params: ['NewSaleBottomSheet']});
    }
  };
  draw();

  readValues().then(async ({STORE, USER_TOKEN}) => {
    if (STORE) document.querySelector('h1').textContent = JSON.parse(STORE).name;
    if (!USER_TOKEN) return;
    const {accessToken} = JSON.parse(decodeURIComponent(USER_TOKEN));
    const answer = await fetch('/web-app/waiter', {headers: {Authorization: 'Bearer ' + accessToken}});
    const {firstName} = await answer.json();
    if (firstName) document.querySelector('p').textContent = '${servedBy}: ' + firstName;
  });
</script>`);

/** The tables of a restaurant: which are taken, and the way to the sale when somebody pays. */
export function tablesPage(language: Language) {
  const t = texts[language];
  // Must run from 1 without gaps: the script knows a button only by its position, so the third
  // one, index 2, is table 3.
  const tables = [1, 2, 3, 4, 5, 6, 7, 8];

  // The script writes the waiter's name into the first p it finds, so no other p may come before
  // the empty one. The empty value of the close button is what leaves a table taken.
  return companionPage(
    t.title,
    html`${style}
      <h1>${t.title}</h1>
      <p></p>
      <div class="tables">
        ${tables.map((number) => html`<button><b>${t.table} ${number}</b><span></span></button>`)}
      </div>
      <dialog>
        <form method="dialog">
          <h2></h2>
          <button class="main" value="charge">${t.charge}</button>
          <button value="clear">${t.clear}</button>
          <button value="">${t.close}</button>
        </form>
      </dialog>
      ${script(t)}`,
    language,
  );
}
