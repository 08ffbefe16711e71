import {createInstance} from 'i18next';
import {engineOptions} from '@/data/texts/engineSetup';
import {resources} from '@/data/texts/resources';
import {getComparativeDescription} from './getComparativeDescription';

const engine = createInstance();
beforeAll(() => engine.init({...engineOptions, resources, lng: 'es'}));

it.each([
  {timeUnit: 'today', locale: 'es', sentence: 'Comparado con el lunes de la semana anterior'},
  {timeUnit: 'today', locale: 'pt', sentence: 'Comparado com segunda-feira da semana anterior'},
  {timeUnit: 'month', locale: 'es', sentence: 'Comparado con el mes anterior'},
  {timeUnit: 'custom', locale: 'pt', sentence: 'Comparado com o período anterior'},
  {timeUnit: '', locale: 'es', sentence: ''},
])('says "$sentence" of a Monday, whatever day it is', ({timeUnit, locale, sentence}) => {
  const t = engine.getFixedT(locale, null, 'statistics');
  const startDate = new Date(2026, 2, 9).toISOString();
  expect(getComparativeDescription({t, interval: {timeUnit}, startDate, locale})).toBe(sentence);
});
