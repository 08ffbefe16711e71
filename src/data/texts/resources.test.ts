/*
 * Runs the real text resources through an i18next instance of its own and pins the behaviour that
 * screens rely on. The instance is set up once before the tests with the app's plural rule and
 * options, and the tests then only read from it. Some tests check finished texts in Spanish and
 * Portuguese. The last one skips the engine and walks the raw resource trees, so that both
 * languages offer the same texts with the same placeholders.
 */
import {createInstance} from 'i18next';
import {laterResources} from '@/legacy-microfrontends/host/texts/laterResources';
import {engineOptions, pluralForms} from './engineSetup';
import {resources} from './resources';

const engine = createInstance();
// For keys that only the running app knows.
const translate = engine.t as unknown as (key: string, options: object) => unknown;

// Returns the promise of init, so no test runs before the resources are in place. Spanish becomes
// the language of calls that name none.
beforeAll(() => engine.use(pluralForms).init({...engineOptions, resources, lng: 'es'}));

// The standard plural rules of Portuguese count 0 and 1.5 as singular, and both languages have a
// separate form for 1000000. These rows hold the engine to one form for exactly 1 and another for
// the rest.
it.each([
  {language: 'es', texts: ['0 Proveedores', '1 Proveedor', '1.5 Proveedores', '5 Proveedores', '1000000 Proveedores']},
  {
    language: 'pt',
    texts: ['0 Fornecedores', '1 fornecedor', '1.5 Fornecedores', '5 Fornecedores', '1000000 Fornecedores'],
  },
])('takes the plural for every count but 1 in "$language"', ({language, texts}) => {
  // The third argument is a key prefix, so 'providers' below is looked up as 'debts.providers'.
  const t = engine.getFixedT(language, null, 'debts');
  expect([0, 1, 1.5, 5, 1_000_000].map((count) => t('providers', {count}))).toEqual(texts);
});

it('puts values in as they are and leaves placeholders without a value', () => {
  const t = engine.getFixedT('es', null, 'inventory');
  // By default i18next escapes "&" and "/" for HTML, which would show up as codes in a native
  // text.
  expect(t('emptySearch.title', {search: 'Pan & Café 1/2'})).toBe('No encontramos “Pan & Café 1/2” en tu menú');
  // By default a placeholder without a value becomes an empty text; here it has to survive, so
  // that a later pass can fill it.
  expect(t('unitCost')).toBe('Costo unitario {{cost}}');
});

it('fills a finished sentence that comes in as a key', () => {
  // No year is given here, so the sentence still carries its placeholder when it is used as a key
  // below.
  const sentence = engine.t('movements.reportsDrawer.emailTopAlertYear');
  // No resource has the whole sentence as its key, so the engine falls back to the key itself and
  // fills that. The periods and the colon-like marks of a sentence must not be taken for a path.
  expect(translate(sentence, {year: 2024})).toBe(
    'Solicitarás el reporte del año <bold>“2024”. Este reporte puede tardar hasta una hora, por lo tanto lo enviaremos a tu correo.</bold>',
  );
});

it('gives a list whole, with its texts filled and its numbers kept', () => {
  // The literal true, kept by "as const", lets the types know that an object comes back and not a
  // string.
  const options = {returnObjects: true, storeType: 'panadería'} as const;
  // Only the ending of the middle text is pinned, so the words before it can change without
  // failing the test. fontSize must stay the number 24 and not turn into '24'.
  expect(engine.t('onboarding.socialProof.title.storeType', options)).toEqual([
    {text: 'Ya eres parte de los', fontWeight: '400'},
    {text: expect.stringMatching(/negocios de panadería$/), fontWeight: '800', fontSize: 24},
    {text: 'que están creciendo con Tallimo.', fontWeight: '400'},
  ]);
});

// The last key holds a colon and periods, which i18next by default reads as the ends of a
// namespace and of path steps. It has to come back whole.
it.each([
  {key: 'menu.joinTelegram', text: ''},
  {key: 'print', text: 'print'},
  {key: 'Total: 5. Listo.', text: 'Total: 5. Listo.'},
])('gives "$text" for "$key" in Portuguese', ({key, text}) => {
  // The lng option picks Portuguese for this call alone; the instance stays in Spanish.
  expect(translate(key, {lng: 'pt'})).toBe(text);
});

it.each([
  {texts: resources, least: 1000},
  {texts: laterResources, least: 300},
])('asks for the same values in both languages, in $least texts and more', ({texts, least}) => {
  const es = listPlaceholders(texts.es.translation);
  // Without a lower limit, two empty listings would count as equal and the test would pass on
  // nothing.
  expect(Object.keys(es).length).toBeGreaterThan(least);
  // The keys are compared too, so a text that exists in only one language fails here even if it
  // has no placeholders.
  expect(listPlaceholders(texts.pt.translation)).toEqual(es);
});

/**
 * Flattens a tree of texts into one record from dotted path to sorted placeholders, calling itself
 * for nested objects. {a: {b: '{{x}} de {{c}}'}} gives {'a.b': ['{{c}}', '{{x}}']}. Lists are
 * walked by index, as in 'title.0.text'. An empty object adds nothing.
 */
function listPlaceholders(texts: object, path: string[] = []): Record<string, string[]> {
  return Object.assign(
    {},
    ...Object.entries(texts).map(([key, value]) => {
      // A new array for each entry, so that siblings don't see each other's keys.
      const keys = [...path, key];
      if (typeof value === 'object') return listPlaceholders(value, keys);
      // Sorted because the two languages may put the same values in a different order. A
      // placeholder used twice is listed twice. A text without any keeps an empty list, so it
      // still counts as a text; numbers are left out.
      return typeof value === 'string' ? {[keys.join('.')]: value.match(/{{\w+}}/g)?.sort() ?? []} : {};
    }),
  );
}
