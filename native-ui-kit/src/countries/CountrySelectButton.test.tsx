/*
 * Checks that the button copes with a country list that comes and goes while the country id stays
 * the same.
 */
import {render, screen} from '@testing-library/react-native';
import {ThemeProvider} from '../theme/ThemeProvider';
import {COUNTRIES_DATA} from './countries';
import {CountrySelectButton} from './CountrySelectButton';

it('finds its country in a list that arrives late and keeps it when the list goes', () => {
  const {rerender} = render(<CountrySelectButton countryCode={10} countries={[]} showCode />, {wrapper: ThemeProvider});
  expect(screen.getByRole('button', {name: 'País'})).toBeTruthy();

  rerender(<CountrySelectButton countryCode={10} countries={COUNTRIES_DATA} showCode />);
  expect(screen.getByText('+1')).toBeTruthy();

  // The list is empty again, so '+1' can only come from the country remembered earlier.
  rerender(<CountrySelectButton countryCode={10} countries={[]} showCode />);
  expect(screen.getByText('+1')).toBeTruthy();
});
