import {createInstance} from 'i18next';
import {engineOptions, pluralForms} from './engineSetup';

const engine = createInstance();

beforeAll(() => engine.use(pluralForms).init({...engineOptions, lng: 'es'}));

it.each([
  {language: 'es', one: 'FINALIZAR 1 PRODUCTO ESCANEADO', many: 'FINALIZAR {{count}} PRODUCTOS ESCANEADOS'},
  {language: 'pt', one: 'FINALIZAR 1 PRODUTO DIGITALIZADO', many: 'FINALIZAR {{count}} PRODUTOS DIGITALIZADOS'},
])('takes the plural for every count but 1 in "$language"', ({language, one, many}) => {
  const t = engine.getFixedT(language);
  const texts = [0, 1, 1.5, 5, 1_000_000].map((count) => t('commons.barcode.finish', {count}));
  const expected = ['0', '', '1.5', '5', '1000000'].map((count) => (count ? many.replace('{{count}}', count) : one));
  expect(texts).toEqual(expected);
});

it('puts values in as they are and leaves placeholders without a value', () => {
  const t = engine.getFixedT('es', null, 'auth.welcome.signInPhone');
  expect(t('step', {step: 'Pan & Café <1/2>'})).toBe('Paso Pan & Café <1/2> de {{steps}}');
});

it.each([
  {key: 'auth.welcome.signInPhone.fromTallimo', text: ''},
  {key: 'commons', text: 'commons'},
  {key: 'Total: 5. Listo.', text: 'Total: 5. Listo.'},
])('gives "$text" for "$key" in Portuguese', ({key, text}) => {
  expect(engine.t(key, {lng: 'pt'})).toBe(text);
});
