/*
 * Draws sample legal documents, each with a title, one sentence and numbered section headings,
 * from a fixed table.
 */
import {html} from 'hono/html';
import {page} from './page';

const samples = {
  es: 'Este es un documento de ejemplo. Quien publique la app pone aquí el suyo.',
  pt: 'Este é um documento de exemplo. Quem publicar o aplicativo coloca aqui o seu.',
};

/**
 * The keys are paths without a leading slash. language repeats their prefix because it picks the
 * sample sentence and the page's lang.
 */
const documents: Record<string, {language: keyof typeof samples; title: string; sections: string[]}> = {
  'es/terminos-y-condiciones': {
    language: 'es',
    title: 'Términos y condiciones',
    sections: ['Uso de la app', 'Tu cuenta', 'Responsabilidades'],
  },
  'es/politica-de-datos': {
    language: 'es',
    title: 'Tratamiento de datos personales',
    sections: ['Qué datos guardamos', 'Para qué los usamos', 'Tus derechos'],
  },
  'pt/termos-e-condicoes': {
    language: 'pt',
    title: 'Termos e condições',
    sections: ['Uso do aplicativo', 'Sua conta', 'Responsabilidades'],
  },
  'pt/politica-de-dados': {
    language: 'pt',
    title: 'Tratamento de dados pessoais',
    sections: ['Quais dados guardamos', 'Para que os usamos', 'Seus direitos'],
  },
};

export function legalPage(path: string) {
  const document = documents[path];
  // Leaves the answer for an unknown path to the caller.
  if (!document) return undefined;

  const {language, title, sections} = document;
  // Numbers come from the position: the first document gets 1. Uso de la app, 2. Tu cuenta, 3.
  // Responsabilidades, and reordering its sections renumbers them.
  const text = html`<h1>${title}</h1>
    <p>${samples[language]}</p>
    ${sections.map((section, index) => html`<h2>${index + 1}. ${section}</h2>`)}`;
  return page(title, html`<div class="doc"><div>${text}</div></div>`, language);
}
