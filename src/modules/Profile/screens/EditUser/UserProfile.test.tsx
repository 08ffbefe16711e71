import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {queryClient} from '@/modules/core/query/queryClient';
import {answerWith, currentRoute, expectToast, openShop, renderInApp, sentTo, type Shop} from '@/testing/renderInApp';

let shop: Shop;

beforeEach(async () => {
  shop = await openShop();
});

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

async function save() {
  const button = screen.getByTestId('footer-btn');
  await waitFor(() => expect(button).toBeEnabled());
  fireEvent.press(button);
  fireEvent.press(button);
  await expectToast('Tus cambios se han guardado correctamente.');
}

const goBack = () => fireEvent.press(screen.getAllByTestId('go-back-icon').at(-1)!);

const loadAgain = () => act(() => void queryClient.invalidateQueries({queryKey: ['userProfile']}));

const openForm = () => renderInApp('Profile', {screen: 'EditUser', params: {user_id: shop.userId}}, {shop});

it('saves João Gonçalves once, without his number and without what was never filled in', async () => {
  await openForm();
  expect(screen.getByLabelText('Número de celular')).toBeDisabled();
  type('Nombre', 'João');
  type('Apellido', 'Gonçalves 2');
  expect(await screen.findByText('Caracteres no válidos. Por favor, ingresa solo letras.')).toBeVisible();
  expect(screen.getByTestId('footer-btn')).toBeDisabled();

  type('Apellido', 'Gonçalves ');
  goBack();
  fireEvent.press(await screen.findByText('Cancelar'));
  await save();
  expect(sentTo(`PATCH /core/users/${shop.userId}`).map(({body}) => body)).toEqual([
    {firstName: 'João', lastName: 'Gonçalves', was: {firstName: 'Ana', lastName: 'Ruiz'}},
  ]);

  // From now on the form shows again what another phone changes.
  await shop.patch(`/core/users/${shop.userId}`, {firstName: 'Joana'});
  loadAgain();
  await waitFor(() => expect(screen.getByLabelText('Nombre')).toHaveProp('value', 'Joana'));
  goBack();
  expect(currentRoute()?.name).toBe('Home');
});

it('leads back to the menu without the changes when the user says so', async () => {
  await renderInApp('Profile', undefined, {shop});
  fireEvent.press(await screen.findByRole('button', {name: /Editar/}));
  await screen.findByLabelText('Nombre');
  await act(async () => type('Nombre', 'Anita'));
  goBack();
  fireEvent.press(await screen.findByText('Salir sin guardar'));
  await waitFor(() => expect(currentRoute()?.name).toBe('Profile'));
});

/** Somebody who signs in by e-mail and has no phone yet. The second answer brings what another phone has changed. */
async function openFormWithoutPhone(newer: object) {
  const record = {id: shop.userId, firstName: 'Ana', lastName: 'Ruiz', email: 'ana@example.com', phone: null};
  answerWith({
    [`GET /core/users/${shop.userId}`]: [{data: record}, {data: {...record, ...newer}}],
    [`PATCH /core/users/${shop.userId}`]: [{data: {id: shop.userId}}],
  });
  shop = {...shop, account: {...shop.account, providerData: [{providerId: 'google.com'}]}};
  await openForm();
  expect(await screen.findByText('El número de teléfono es requerido')).toBeVisible();
}

it('asks who signs in by e-mail for a phone, and keeps what is typed when a newer record arrives', async () => {
  await openFormWithoutPhone({lastName: 'Gil'});
  expect(screen.getByLabelText('Correo electrónico')).toBeDisabled();

  type('Número de celular', '3001234567');
  loadAgain();
  await waitFor(() => expect(screen.getByLabelText('Apellido')).toHaveProp('value', 'Gil'));
  await save();
  expect(sentTo(`PATCH /core/users/${shop.userId}`).map(({body}) => body)).toEqual([
    {firstName: 'Ana', lastName: 'Gil', phone: '3001234567', was: {phone: null}},
  ]);
});

it('asks for a phone no longer once the newer record has one', async () => {
  await openFormWithoutPhone({phone: '3001234567'});
  loadAgain();
  await waitFor(() => expect(screen.getByTestId('footer-btn')).toBeEnabled());
  expect(screen.queryByText('El número de teléfono es requerido')).toBeNull();
});
