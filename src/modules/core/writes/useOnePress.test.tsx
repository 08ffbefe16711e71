import {
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigation,
  useNavigationBuilder,
  type NavigationProp,
} from '@react-navigation/native';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Text} from 'react-native';
import {useOnePress} from './useOnePress';

/** Draws all of its screens, as a stack does while one slides over the other. */
function Stack({children}: {children: ReactNode}) {
  const {state, descriptors, NavigationContent} = useNavigationBuilder(StackRouter, {children});
  return <NavigationContent>{state.routes.map(({key}) => descriptors[key]?.render())}</NavigationContent>;
}
const {Navigator, Screen} = createNavigatorFactory(Stack)();

const useTestNavigation = () => useNavigation<NavigationProp<{Form: undefined; Saved: undefined}>>();

const save = jest.fn();

function Form() {
  const {navigate} = useTestNavigation();
  const {onePress, isBusy} = useOnePress();
  const saveAndLeave = async () => {
    await save();
    navigate('Saved');
  };
  return <Text onPress={() => onePress(saveAndLeave)}>{isBusy ? 'Guardando' : 'Guardar'}</Text>;
}

const Saved = () => <Text onPress={useTestNavigation().goBack}>Volver</Text>;

const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

it('takes no other press until the form is back in front', async () => {
  render(
    <NavigationContainer>
      <Navigator>
        <Screen name="Form" component={Form} />
        <Screen name="Saved" component={Saved} />
      </Navigator>
    </NavigationContainer>,
  );
  await press('Guardar');
  await press('Guardando');
  expect(save).toHaveBeenCalledTimes(1);

  await press('Volver');
  await press('Guardar');
  expect(save).toHaveBeenCalledTimes(2);
});
