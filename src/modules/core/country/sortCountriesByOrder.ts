const COUNTRIES_ORDER = [
  'Colombia',
  'Brasil',
  'México',
  'Venezuela',
  'Argentina',
  'Perú',
  'Ecuador',
  'República Dominicana',
  'Guatemala',
  'Bolivia',
  'Chile',
  'Honduras',
  'Paraguay',
  'Uruguay',
  'El Salvador',
  'Nicaragua',
  'Panamá',
  'Costa Rica',
];

/** Sorts the list in place; countries without a place of their own come first. */
export function sortCountriesByOrder<Entry extends {countryName: string}>(countries: Entry[]) {
  const place = ({countryName}: Entry) => COUNTRIES_ORDER.indexOf(countryName);
  return countries.sort((a, b) => place(a) - place(b));
}
