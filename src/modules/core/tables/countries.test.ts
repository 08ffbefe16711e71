import {CountriesFlagMap} from '@/data/countries/countryFlags';
import {COUNTRIES, COUNTRIES_V2} from './countries';

test('each country has an id, a constant and a flag of its own', () => {
  const ids = COUNTRIES_V2.map(({id}) => id);
  expect(ids).toEqual(Object.values(COUNTRIES));
  expect(new Set(ids.map((id) => CountriesFlagMap[id])).size).toBe(23);
});
