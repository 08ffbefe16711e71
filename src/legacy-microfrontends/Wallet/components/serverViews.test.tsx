/*
 * Renders the exported components with one odd value in every property listed here, then presses
 * and types as a user would. Components are found from the exports by their capital first letter,
 * together with those they carry, so a new export is covered without a change here unless the
 * filter drops it. Each value gets a fresh render that must not throw or show raw values as text.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit';
import type {ComponentType} from 'react';
import {TextInput} from 'react-native';
import * as designSystem from './designSystem';
import * as components from './index';

/**
 * One list serves every component, so most get properties that they do not know. The on... names
 * are included so that handlers too receive values that are not functions.
 */
const PROPERTIES = `
  children size color hierarchy type background padding margin border radius width height align justify style lines
  rawSize rawColor Icon StartIcon EndIcon name rules value defaultValue label helper error title illustration
  labelProps textProps containerProps formatter transformer onPress onChange onChangeText onFocus onBlur onSubmit
  onLoading onSuccess onError url method headers json responseType time date timeFormat formatTime formatValue
  state status surname concept product ItemType errorType sourceScreen message total selected amount fill
`.match(/\w+/g)!;

/** Components with the ones they carry, such as `Text.Sm`. */
const drawn = Object.entries({...designSystem, ...components})
  .filter(([name, part]) => /^[A-Z]/.test(name) && typeof part === 'function')
  .flatMap(([name, part]) => [[name, part], ...Object.entries(part).map(([own, value]) => [`${name}.${own}`, value])])
  // Those are never part of a view that the back end writes.
  .filter(([name]) => !/^(HelpButton|ContentHolder|StyledIcon|TransactionGroup|\w*Recharge)/.test(name as string)) as [
  string,
  ComponentType,
][];

beforeEach(() => {
  // Wrong colours are reported there.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

it.each(drawn)('%s takes whatever the back end sends', async (_name, Component) => {
  // Includes texts by language, such as {es: 'Hola'}, alone and within a list.
  for (const value of [undefined, null, '', 'no.such', -7, Number.NaN, true, {es: 'Hola'}, ['Hola', {es: 'Hola'}]]) {
    const props = Object.fromEntries(PROPERTIES.map((name) => [name, value]));
    render(<Component {...props} />, {wrapper: ThemeProvider});
    // The async act also waits for updates from promises that a press or blur starts, so that they
    // land before the check.
    await act(async () => {
      screen.queryAllByRole(/button|radio|checkbox/).forEach((control) => fireEvent.press(control));
      for (const field of screen.UNSAFE_queryAllByType(TextInput)) {
        fireEvent.changeText(field, 'Hola');
        // Blur comes after the change, so whatever a field does on leaving it runs with the new
        // text.
        fireEvent(field, 'blur', {});
      }
    });
    // Unlike a search of the tree's JSON, this looks at shown text alone, so null can be among the
    // forbidden words.
    expect(screen.queryAllByText(/NaN|undefined|null|\[object/)).toHaveLength(0);
    // Without this, state left by one value could reach the next.
    screen.unmount();
  }
});
