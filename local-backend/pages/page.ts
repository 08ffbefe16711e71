/*
 * Wraps a title and content in a full HTML document with the base style. A page's own style lands
 * in the body, after this one, and so wins at equal specificity.
 */
import {html} from 'hono/html';

/**
 * html escapes this plain string, so quotes, ampersands or angle brackets in it would reach the
 * browser as entities, which CSS doesn't decode.
 */
const style = `
  :root { font: 16px/1.5 system-ui, sans-serif; color: #22232f; background: #f4f5f8; }
  body { margin: 0 auto; padding: 24px; max-width: 800px; }
  a { color: #2746b5; }
  button, input { font: inherit; padding: 8px 12px; border: 1px solid #b9bccb; border-radius: 8px; background: #fff; }
  button { cursor: pointer; }
`;

type Content = ReturnType<typeof html>;

/** The plain pages that the back end draws itself. */
export const page = (title: string, content: Content, language = 'en') =>
  html`<!doctype html>
    <html lang="${language}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <style>
          ${style}
        </style>
      </head>
      <body>
        ${content}
      </body>
    </html>`;
