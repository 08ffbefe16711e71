/*
 * Checks the chat message that the help button prepares from the user's name and the country.
 * Session and chat are replaced by spies, so no sign-in is needed and no other app opens. Each
 * case presses the button and reads the last call to the chat.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit';
import {GlobalContext, type GlobalContextValue} from '@/modules/core/country/GlobalContext';
import * as session from '@/modules/core/session/SessionContext';
import {outsideApps} from '@/platform/outsideApps';
import {HelpButton} from './HelpButton';

/**
 * The support number here differs from the expected one, which proves that the country's own
 * number is not used.
 */
const inColombia = {country: {name: 'Colombia', support: '+571'}} as GlobalContextValue;

// Without a user the name is left out; without a last name the spaces on both sides of it stay, so
// two follow Ana.
it.each([
  {user: {first_name: 'Ana', last_name: 'Ruiz'}, text: 'Hola soy Ana Ruiz de Colombia y necesito ayuda con ...'},
  {user: {first_name: 'Ana'}, text: 'Hola soy Ana  de Colombia y necesito ayuda con ...'},
  {user: undefined, text: 'Hola soy de Colombia y necesito ayuda con ...'},
])('writes "$text" to the support line of all countries', ({user, text}) => {
  jest.spyOn(session, 'useStartingSession').mockReturnValue({user} as ReturnType<typeof session.useStartingSession>);
  const openChat = jest.spyOn(outsideApps, 'openChat').mockResolvedValue();
  render(
    <GlobalContext value={inColombia}>
      <HelpButton />
    </GlobalContext>,
    {wrapper: ThemeProvider},
  );
  fireEvent.press(screen.getByRole('button', {name: 'Contacta a soporte'}));

  // Compares the last call, so calls from earlier cases do not matter.
  expect(openChat).toHaveBeenLastCalledWith({phone: '+573000000000', text});
});
