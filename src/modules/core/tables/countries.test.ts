import {CountriesFlagMap} from '@/data/countries/countryFlags';
import {COUNTRIES, COUNTRIES_V2, readCountryTable, readEnabledCountries} from './countries';

test('each country has an id, a constant and a flag of its own', () => {
  const ids = COUNTRIES_V2.map(country => country.id);
  expect(ids).toEqual(Object.values(COUNTRIES));
  expect(new Set(ids.map(id => CountriesFlagMap[id])).size).toBe(23);
});

test('a remote table replaces the built-in one and hides what is switched off', () => {
  const remote = JSON.stringify([{id: 1, enable: false}, {id: 2, enable: true}, {id: 3}]);
  expect(readEnabledCountries(remote)).toEqual([{id: 2, enable: true}]);
  expect(readCountryTable(remote)).toHaveLength(3);
});

test.each(['', undefined, '[]', '{}', 'null', '[null]', '[{"id": 1, "enable": false}]', '<html>'])(
  'the remote value %p, which offers no country, counts as absent',
  remote => {
    expect(readEnabledCountries(remote)).toEqual(COUNTRIES_V2);
  },
);

test('a reader may change its copies', () => {
  readEnabledCountries()[0].name = 'changed';
  expect(readEnabledCountries()[0].name).toBe('Colombia');
});
