import {fireEvent, screen} from '@testing-library/react-native';
import {renderInApp} from '@/testing/renderInApp';

it.each([
  {pasted: '+57 300 123 4567', country: 'Colombia +57', phone: '3001234567'},
  {pasted: '+55 (11) 98765-4321', country: 'Brasil +55', phone: '11987654321'},
  // Too long, which the form says when it is sent.
  {pasted: '+52 1 55 1234 5678', country: 'México +52', phone: '15512345678'},
])('reads $pasted as a number of $country', async ({pasted, country, phone}) => {
  await renderInApp('SignInPhone', {source: 'signup'});
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.changeText(screen.getByTestId('phone-input'), pasted);

  expect(await screen.findByRole('button', {name: country})).toBeVisible();
  expect(screen.getByTestId('phone-input')).toHaveProp('value', phone);
  expect(screen.getByRole('checkbox')).toBeChecked();
});
