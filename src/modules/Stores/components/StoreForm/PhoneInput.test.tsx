import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openShop, renderInApp} from '@/testing/renderInApp';

const NOT_SAVED = 'Se guarda solo el número, sin el código del país';
const TOO_LONG = 'Revisa el número: parece tener dígitos de más';

it.each([
  {text: '+52 55 1234 5678', hint: NOT_SAVED},
  {text: '300 123 45678', hint: TOO_LONG},
  {text: '+57 300 123 4568'},
])('says of $text: $hint', async ({text, hint}) => {
  await renderInApp('EditStore', undefined, {shop: await openShop()});
  fireEvent.changeText(await screen.findByLabelText('Número de celular'), text);
  await waitFor(() => expect(screen.getByRole('button', {name: 'Guardar'})).toBeEnabled());
  expect([NOT_SAVED, TOO_LONG].filter((warning) => screen.queryByText(warning))).toEqual(hint ? [hint] : []);
});
