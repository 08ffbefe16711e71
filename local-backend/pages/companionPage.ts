import {html, raw} from 'hono/html';
import {page} from './page';

export type Language = 'es' | 'pt';

const style = raw(`<style>
  :root { background: #fff; color: #1a2732; }
  body { max-width: 480px; padding: 16px; }
  h1 { margin: 8px 0 0; font-size: 22px; line-height: 1.3; }
  p { min-height: 24px; margin: 4px 0 16px; color: #394c60; }
  button { min-height: 48px; border-color: #c3ccd5; border-radius: 12px; color: inherit; }
  .main { width: 100%; border: 0; background: #1a2732; color: #fff; font-weight: 700; }
</style>`);

/** A page that the app shows between its own screens, and so looks like one of them. */
export const companionPage = (title: string, content: ReturnType<typeof html>, language: Language) =>
  page(title, html`${style}${content}`, language);
