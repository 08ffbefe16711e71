/*
 * Checks the order in which a start country is chosen: by address, by stored choice, by the
 * device's region, and at last Colombia. It also covers which record is returned when the stored
 * or remote data is outdated or unusable.
 */
import {COUNTRIES, COUNTRIES_V2} from '@/modules/core/tables/countries';
import {device} from '@/platform/device';
import {keyValueStorage} from '@/platform/keyValueStorage';
import {remoteConfig} from '@/platform/remoteConfig';
import {findStartCountry} from './findStartCountry';

const {MÉXICO, BRASIL, COLOMBIA, ESTADOS_UNIDOS, PERÚ} = COUNTRIES;
const byId = (id: number) => COUNTRIES_V2.find((country) => country.id === id)!;

/**
 * Strings go through as they are, so a test can also supply text that isn't JSON.
 */
const setRemoteCountries = (value: unknown) =>
  jest.spyOn(remoteConfig, 'getText').mockReturnValue(typeof value === 'string' ? value : JSON.stringify(value));

afterEach(async () => {
  jest.restoreAllMocks();
  await keyValueStorage.clear();
});

// Each row leaves out or spoils a stronger source to let the next one decide. FR matches no
// offered country and ends at Colombia.
it.each([
  {byIp: MÉXICO, stored: {id: BRASIL}, region: 'PE', found: MÉXICO},
  {stored: {id: BRASIL}, region: 'PE', found: BRASIL},
  {region: 'PE', found: PERÚ},
  {region: 'US', found: ESTADOS_UNIDOS},
  {region: 'FR', found: COLOMBIA},
  {stored: 'not a record', region: 'PE', found: PERÚ},
])('finds $found for the address $byIp, the choice $stored and the region $region', async (known) => {
  const {byIp, stored, region, found} = known;
  jest.spyOn(device, 'regionCode').mockReturnValue(region);
  if (stored) await keyValueStorage.setItem('@country', typeof stored === 'string' ? stored : JSON.stringify(stored));

  expect(await findStartCountry(byIp && byId(byIp))).toEqual(byId(found));
});

it('takes the present record of a chosen country, by its id and not its prefix', async () => {
  await keyValueStorage.setItem('@country', JSON.stringify({id: ESTADOS_UNIDOS, code: '+1', digits: [7]}));

  // The stored digits `[7]` give way to the table's `[10, 11]`: only the id of the stored choice
  // counts.
  expect(await findStartCountry()).toMatchObject({id: ESTADOS_UNIDOS, digits: [10, 11]});
});

// Broken text, an empty list, a single object and a table whose only country is disabled all fall
// back to the built-in countries.
it.each(['', '[]', 'oops', '{"id": 1}', [{...byId(PERÚ), enable: false}]])(
  'offers its own countries when the remote table is %j',
  async (table) => {
    setRemoteCountries(table);
    jest.spyOn(device, 'regionCode').mockReturnValue('PE');

    expect(await findStartCountry()).toEqual(byId(PERÚ));
  },
);

it('expects eleven digits in a country that names no length', async () => {
  setRemoteCountries([{...byId(PERÚ), digits: undefined}]);

  expect(await findStartCountry()).toMatchObject({id: PERÚ, digits: [11]});
});
