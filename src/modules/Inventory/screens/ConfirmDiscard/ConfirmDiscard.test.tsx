import {useNavigation} from '@react-navigation/native';
import {fireEvent, screen} from '@testing-library/react-native';
import {PrimaryButton} from 'native-ui-kit';
import {useEffect} from 'react';
import {currentRoute, openShop, renderInApp} from '@/testing/renderInApp';

const emptyForm = jest.fn();

function ChangedForm() {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        event.preventDefault();
        navigation.navigate('ConfirmDiscard', {action: event.data.action, onConfirm: emptyForm});
      }),
    [navigation],
  );
  return <PrimaryButton text="Volver" onPress={navigation.goBack} />;
}

it('lets a changed form go only when the user says so', async () => {
  await renderInApp(<ChangedForm />, {shop: await openShop()});
  const form = currentRoute();
  const press = async (name: string) => fireEvent.press(await screen.findByText(name));

  await press('Volver');
  await press('Cancelar');
  expect(currentRoute()).toEqual(form);
  expect(emptyForm).not.toHaveBeenCalled();

  await press('Volver');
  await press('Salir sin guardar');
  expect(currentRoute()?.name).toBe('Home');
  expect(emptyForm).toHaveBeenCalledTimes(1);
});
