import {html, raw} from 'hono/html';
import type {Settings} from '../settings';
import {page} from './page';

/**
 * A wide window with a mouse goes to the page with the frame before anything of the app is drawn. A tablet, or a phone
 * on its side, is a device of its own.
 */
const redirect = `<script>
  if (self === top && innerWidth > 600 && matchMedia('(pointer: fine)').matches) {
    stop();
    location.replace('/frame#' + location.pathname + location.search);
  }
</script>`;

/** At the end of the head: before the page has said how wide it is, a phone claims to be 980 wide. */
export const toFramePage = (appPage: string) => appPage.replace('</head>', (end) => redirect + end);

const openAddress = raw(`<script>
  const {origin} = location;
  const asked = location.hash.slice(1);
  const isOwn = URL.canParse(asked, origin) && new URL(asked, origin).origin === origin;
  const {href} = new URL(isOwn ? asked : '/', origin);
  document.querySelector('iframe').src = href;
  history.replaceState(null, '', href);
</script>`);

const people = html`<p>Sign in with a phone number from Colombia:</p>
  <ul>
    <li><b>300 123 4567</b>: Ana Ruiz, owner of Tienda Sol and Café Luna</li>
    <li><b>300 765 4321</b>: Luis Paz, seller at Tienda Sol</li>
  </ul>
  <p>Any other number can sign up.</p>`;

export const framePage = ({SEED}: Settings) =>
  page(
    'Tallimo',
    html`<style>
        body {
          display: flex;
          flex-wrap: wrap;
          gap: 32px;
          justify-content: center;
          max-width: none;
        }
        iframe {
          width: 390px;
          height: clamp(560px, 100vh - 64px, 844px);
          border: 0;
          border-radius: 24px;
          box-shadow: 0 0 0 8px #22232f;
        }
        aside {
          flex: 1 1 200px;
          max-width: 320px;
        }
      </style>
      <iframe title="Tallimo" allow="camera; clipboard-read; clipboard-write; geolocation"></iframe>
      <aside>
        <h1>Tallimo</h1>
        ${SEED === 'empty' ? html`<p>Any phone number can sign up.</p>` : people}
        <p>Read the code in the <a href="/outbox" target="_blank">outbox</a>.</p>
      </aside>
      ${openAddress}`,
  );
