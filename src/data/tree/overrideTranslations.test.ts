import {overrideTranslations} from './overrideTranslations';
import {TRANSLATIONS} from './translations';

test('one remote text changes that text alone', () => {
  const texts = overrideTranslations('{"es-CO": {"inBox": {"ctaText": "VER"}}}');
  expect(texts['es-CO'].inBox).toEqual({...TRANSLATIONS['es-CO'].inBox, ctaText: 'VER'});
  expect(texts['pt-BR']).toBe(TRANSLATIONS['pt-BR']);
});

test('the tree survives its own JSON text, its function included', () => {
  const texts = overrideTranslations(JSON.stringify(TRANSLATIONS));
  expect(texts).toEqual(TRANSLATIONS);
  expect(texts['pt-BR'].welcome.signInPhone.step(2, 3)).toBe('Passo 2 de 3');
});

test.each([
  {remote: ['L', 'M'], merged: ['L', 'M', 'miércoles']},
  {remote: ['L', 'M', 'X', 'J'], merged: ['L', 'M', 'X', 'J']},
  {remote: {first: 'L'}, merged: {first: 'L'}},
])('a list takes $remote position by position', ({remote, merged}) => {
  const builtIn = {days: ['lunes', 'martes', 'miércoles']} as unknown as typeof TRANSLATIONS;
  expect(overrideTranslations(JSON.stringify({days: remote}), builtIn)).toEqual({days: merged});
});

const unusable = ['', 'null', '[]', '"x"', '{"es-CO"', '{"es-CO": null}', '{"pt-BR": {"commons": "Sim"}}'];

test.each(unusable)('the remote value %p changes nothing', (remote) => {
  expect(overrideTranslations(remote)).toEqual(TRANSLATIONS);
});
