import {getTimezoneOffset} from 'date-fns-tz/getTimezoneOffset';
import {COUNTRIES_V2} from '@/modules/core/tables/countries';
import {device} from '@/platform/device';
import {convertUTCToLocalTime} from './convertUTCToLocalTime';
import {findStoreTimeZone} from './findStoreTimeZone';

function carryPhoneTo(zone: string, name = zone) {
  jest.spyOn(device, 'timeZone').mockReturnValue(name);
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function (this: Date) {
    return -getTimezoneOffset(zone, this) / 60_000;
  });
}

afterEach(() => jest.restoreAllMocks());

const findIn = (country: string) => findStoreTimeZone(COUNTRIES_V2.find(({name}) => name === country)!);

it.each([
  {country: 'México', zones: ['America/Tijuana', 'America/Hermosillo', 'America/Cancun', 'America/Ojinaga']},
  {country: 'Chile', zones: ['America/Punta_Arenas', 'Pacific/Easter']},
  {country: 'Ecuador', zones: ['Pacific/Galapagos']},
  {country: 'Brasil', zones: ['America/Manaus', 'America/Rio_Branco', 'America/Noronha']},
  {
    country: 'Estados Unidos',
    zones: ['America/Los_Angeles', 'America/Phoenix', 'America/Anchorage', 'Pacific/Honolulu', 'America/Puerto_Rico'],
  },
  {country: 'España', zones: ['Atlantic/Canary']},
  {country: 'Portugal', zones: ['Atlantic/Azores']},
])('keeps the days of the phone wherever it is in $country', ({country, zones}) => {
  for (const zone of zones) {
    carryPhoneTo(zone);
    expect(findIn(country)).toBe(zone);
  }
});

it.each([
  {country: 'Colombia', zone: 'Europe/Madrid', keeps: 'America/Bogota'},
  {country: 'Brasil', zone: 'Europe/Lisbon', keeps: 'America/Sao_Paulo'},
  {country: 'México', zone: 'America/Sao_Paulo', keeps: 'America/Mexico_City'},
  {country: 'España', zone: 'America/Bogota', keeps: 'Europe/Madrid'},
  {country: 'Estados Unidos', zone: 'America/Sao_Paulo', keeps: 'America/New_York'},
  {country: 'Estados Unidos', zone: 'Europe/Madrid', keeps: 'America/New_York'},
  {country: 'Colombia', zone: 'America/Lima', keeps: 'America/Bogota'},
  {country: 'Colombia', zone: 'America/New_York', keeps: 'America/Bogota'},
  {country: 'Argentina', zone: 'America/Cordoba', keeps: 'America/Argentina/Buenos_Aires'},
])('keeps the days of $keeps for a store in $country while its phone is in $zone', ({country, zone, keeps}) => {
  carryPhoneTo(zone);
  expect(findIn(country)).toBe(keeps);
});

it('reads the clock of a phone whose engine lacks the name of its zone', () => {
  carryPhoneTo('America/Ciudad_Juarez', 'America/Somewhere_New');
  const zone = findIn('México');
  const now = new Date();
  expect([zone, convertUTCToLocalTime(now, zone)]).toEqual(['America/Somewhere_New', now]);
});
