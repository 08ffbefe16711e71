import {html} from 'hono/html';
import type {OutboxMessage} from '../outbox';
import {page} from './page';

const row = ({at, kind, to, text, code, files = [], data}: OutboxMessage) =>
  html`<tr class="${kind}">
    <td><time>${at.slice(11, 19)}</time></td>
    <td>${kind}</td>
    <td>${to}</td>
    <td>
      ${code ? html`<b>${code}</b><br />` : ''}${text}
      ${files.map((file) => html`<br /><a href="${file}">${file.split('/').at(-1)}</a>`)}
      ${
        data
          ? html`<details>
              <summary>data</summary>
              <pre>${JSON.stringify(data, null, 2)}</pre>
            </details>`
          : ''
      }
    </td>
  </tr>`;

export const outboxPage = (messages: readonly OutboxMessage[]) =>
  page(
    'Outbox',
    html`<meta http-equiv="refresh" content="5" />
      <style>
        td {
          padding: 8px 12px 8px 0;
          border-top: 1px solid #d9dbe4;
          vertical-align: top;
          overflow-wrap: anywhere;
        }
        b {
          font-size: 24px;
          letter-spacing: 4px;
        }
        #all:not(:target) .event {
          display: none;
        }
      </style>
      <h1>Outbox</h1>
      <p>What people and devices outside would have received, newest first.</p>
      <p><a href="#all">Show what the app reports about its use, too</a></p>
      <table id="all">
        ${messages.map(row)}
      </table>`,
  );
