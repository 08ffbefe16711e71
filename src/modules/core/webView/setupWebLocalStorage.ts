import type {Store} from '@/modules/core/stores/Store';
import {capitalize} from '@/modules/core/utils/capitalize';

const LEFT_OUT = ['_status', '_changed'];

/** What the pages find in their own storage. */
export function getPageStorage(store: Partial<Store>): Record<string, string> {
  const fields = Object.entries(store)
    .filter(([name]) => !LEFT_OUT.includes(name))
    .map(([name, value]) => [toCamelCase(name), value]);

  // The pages can't read a text with a double quote in it.
  const STORE = JSON.stringify(Object.fromEntries(fields), (_name, value) =>
    typeof value === 'string' ? value.replaceAll('"', '') : value,
  );
  return store.id ? {STORE_ID: String(store.id), STORE} : {STORE};
}

/** The script that writes these values before a page's own content loads. */
export function setupWebLocalStorage(store: Partial<Store>) {
  const writes = Object.entries(getPageStorage(store)).map(
    ([name, value]) => `localStorage.setItem(${toScriptLiteral(name)}, ${toScriptLiteral(value)});`,
  );
  return `${writes.join('\n')}\ntrue;`;
}

const toScriptLiteral = (text: string) =>
  JSON.stringify(text).replace(
    /[<\u2028\u2029]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

const toCamelCase = (name: string) =>
  name
    .replace(/([a-z\d])([A-Z])/g, '$1 $2')
    .split(/[\s_-]+/)
    .filter(Boolean)
    .map((word, index) => (index === 0 ? word.toLowerCase() : capitalize(word.toLowerCase())))
    .join('');
