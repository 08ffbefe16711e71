/*
 * Makes an icon component for a country's flag, looking the flag up once when the component is
 * made and not at each drawing.
 */
import {COUNTRIES, COUNTRIES_DATA} from 'native-ui-kit';
import {Flag} from 'native-ui-kit/countries/Flag';
import type {DrawingProps} from 'native-ui-kit/icons/Canvas';

export function drawFlag(country: keyof typeof COUNTRIES) {
  // Stays undefined if the data has no entry with this country's code.
  const flag = COUNTRIES_DATA.find(({countryCode}) => countryCode === COUNTRIES[country])?.flag;

  // A flag keeps its own colours.
  return function CountryFlag({height = 24}: DrawingProps) {
    return <Flag flag={flag} size={Number(height)} />;
  };
}
