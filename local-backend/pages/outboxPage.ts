/*
 * Draws a table of messages and keeps it up to date in the browser. Each message becomes a row,
 * and a printed one is drawn as a strip of paper. A script fetches the page again every three
 * seconds and compares rows by id, so ids must be unique and stay the same between answers. Rows
 * of kind event are hidden by CSS until the link to #all makes the table the target.
 */
import {html, raw} from 'hono/html';
import type {PrintedLine} from '@/platform/printer/readBill';
import type {OutboxMessage} from '../services/outbox';
import {page} from './page';

/**
 * A line without text gets a space, as an empty div would collapse and the gap on the paper would
 * be lost. A tall line is 36px, twice the line height of 18px, because scaleY(2) enlarges the text
 * without making room for it.
 */
const paper = (lines: PrintedLine[]) =>
  html`<div class="paper">
    ${lines.map(({text, isCentered, isBold, isTall}) => {
      const look = [isCentered && 'centered', isBold && 'bold', isTall && 'tall'].filter(Boolean);
      return html`<div class="${look.join(' ')}"><span>${text || ' '}</span></div>`;
    })}
  </div>`;

/**
 * For kind print the cast takes data to be an array of lines, so whoever records such a message
 * must supply one. at is cut by position: an ISO time leaves hours, minutes and seconds, such as
 * 14:03:22.
 */
const row = ({id, at, kind, to, text, code, files = [], data}: OutboxMessage) =>
  html`<tr id="${id}" class="${kind}">
    <td><time>${at.slice(11, 19)}</time></td>
    <td>${kind}</td>
    <td>${to}</td>
    <td>
      ${code ? html`<b>${code}</b><br />` : ''}${kind === 'print' ? paper(data as PrintedLine[]) : text}
      ${files.map((file) => html`<br /><a href="${file}">${file.split('/').at(-1)}</a>`)}
      ${
        data && kind !== 'print'
          ? html`<details>
              <summary>data</summary>
              <pre>${JSON.stringify(data, null, 2)}</pre>
            </details>`
          : ''
      }
    </td>
  </tr>`;

/** Rows that are there already stay as they are, with what somebody opened in them. */
const bringNewRows = raw(`<script>
  const table = document.querySelector('tbody');
  setInterval(async () => {
    const answer = await fetch('/outbox').catch(() => {});
    if (!answer?.ok) return;
    const {body} = new DOMParser().parseFromString(await answer.text(), 'text/html');
    const rows = [...body.querySelectorAll('tr')];
    const ids = new Set(rows.map(({id}) => id));
    for (const row of [...table.rows]) if (!ids.has(row.id)) row.remove();
    for (const row of rows.reverse()) if (!document.getElementById(row.id)) table.prepend(row);
  }, 3000);
</script>`);

/**
 * messages must come newest first, as the script prepends missing rows from the oldest up. With 3,
 * 2 on the page and 5, 4, 3 in the answer, 2 is removed, then 4 and 5 go on top, giving 5, 4, 3. A
 * failed fetch only skips that turn.
 */
export const outboxPage = (messages: readonly OutboxMessage[]) =>
  page(
    'Outbox',
    html`<style>
        td {
          padding: 8px 12px 8px 0;
          border-top: 1px solid #d9dbe4;
          vertical-align: top;
        }
        td:last-child {
          overflow-wrap: anywhere;
        }
        pre {
          white-space: pre-wrap;
        }
        @media (max-width: 600px) {
          td {
            display: inline-block;
            border: 0;
            padding: 0 12px 0 0;
          }
          td:last-child {
            display: block;
          }
          tr {
            display: block;
            padding: 12px 0;
            border-top: 1px solid #d9dbe4;
          }
        }
        b {
          font-size: 24px;
          letter-spacing: 4px;
        }
        .paper {
          width: max-content;
          max-width: 100%;
          box-sizing: border-box;
          padding: 16px 16px 0;
          overflow-x: auto;
          font:
            14px/18px 'DejaVu Sans Mono',
            Menlo,
            Consolas,
            monospace;
          background: #fffefa;
          box-shadow: 0 1px 6px #0003;
        }
        .paper div {
          white-space: pre;
        }
        .centered {
          text-align: center;
        }
        .bold {
          font-weight: bold;
        }
        .tall {
          height: 36px;
        }
        .tall span {
          display: inline-block;
          transform: scaleY(2);
          transform-origin: top;
        }
        #all:not(:target) .event {
          display: none;
        }
      </style>
      <h1>Outbox</h1>
      <p>What people and devices outside would have received, newest first.</p>
      <p><a href="#all">Show what the app reports about its use, too</a></p>
      <table id="all">
        <tbody>
          ${messages.map(row)}
        </tbody>
      </table>
      ${bringNewRows}`,
  );
