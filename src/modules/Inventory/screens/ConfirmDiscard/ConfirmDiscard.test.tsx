import 'react-native-gesture-handler/jestSetup';
import '@/modules/core/language/addSignedInTexts';
import {NavigationContainer, useNavigation} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {PrimaryButton, ThemeProvider} from 'native-ui-kit';
import {useEffect} from 'react';
import type {Screens} from '@/modules/core/navigation/ScreenProps';
import {ConfirmDiscard} from './ConfirmDiscard';

const emptyForm = jest.fn();
const Stack = createStackNavigator<Screens>();

function Home() {
  const {navigate} = useNavigation();
  return <PrimaryButton text="Abrir" onPress={() => navigate('CreateSale')} />;
}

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
  return <PrimaryButton text="Atrás" onPress={navigation.goBack} />;
}

it('lets a changed form go only when the user says so', async () => {
  render(
    <ThemeProvider>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
          <Stack.Screen name="Home" component={Home} />
          <Stack.Screen name="CreateSale" component={ChangedForm} />
          <Stack.Screen name="ConfirmDiscard" component={ConfirmDiscard} options={{presentation: 'transparentModal'}} />
        </Stack.Navigator>
      </NavigationContainer>
    </ThemeProvider>,
  );
  const press = async (name: string) => fireEvent.press(await screen.findByText(name, {includeHiddenElements: true}));

  await press('Abrir');
  await press('Atrás');
  await press('Cancelar');
  await waitFor(() => expect(screen.queryByText('Cancelar')).toBeNull());
  expect(screen.getByText('Atrás')).toBeTruthy();
  expect(emptyForm).not.toHaveBeenCalled();

  await press('Atrás');
  await press('Salir sin guardar');
  await waitFor(() => expect(screen.queryByText('Atrás', {includeHiddenElements: true})).toBeNull());
  expect(emptyForm).toHaveBeenCalledTimes(1);
});
