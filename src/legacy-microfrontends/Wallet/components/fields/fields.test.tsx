/*
 * Tests the fields by what a user meets: roles, spoken names, presses and border colours. The
 * handlers write into one shared list, so a test can check the order of reports across handlers as
 * well as their arguments. The cases for Select and the radio group rest on strict comparison of
 * values, with '1' and 1 or '2' and 2 side by side.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit';
import {StyleSheet} from 'react-native';
import {colors} from '../foundations/tokens';
import {RadioButton} from './RadioButton';
import {RadioGroup} from './RadioGroup';
import {Select, type SelectProps} from './Select';
import {SelectItem} from './SelectItem';
import {TextInput} from './TextInput';
import {TouchableTextInput} from './TouchableTextInput';

const calls: unknown[] = [];
/**
 * Makes a handler that records its name and arguments: note('change')(2) adds ['change', 2].
 */
const note =
  (name: string) =>
  (...args: unknown[]) =>
    calls.push([name, ...args]);
// Empties the array in place, since the handlers keep writing to this same one.
beforeEach(() => calls.splice(0));

/**
 * The null child checks that the search for the chosen text copes with gaps, and two options share
 * the value 2 to show which text counts. The given props come last, so a case can replace the
 * defaults.
 */
const renderSelect = (props: SelectProps) =>
  render(
    <Select label="Banco" placeholder="Elige" onChange={note('change')} onBlur={note('blur')} {...props}>
      <SelectItem value={1}>Uno</SelectItem>
      {null}
      <SelectItem value={2} onPress={() => calls.push('press')}>
        Dos
      </SelectItem>
      <SelectItem value={2}>Otro dos</SelectItem>
    </Select>,
    {wrapper: ThemeProvider},
  );

describe('Select', () => {
  // The value 2 finds both 'Dos' and 'Otro dos', and the later one is shown. The text '1' isn't
  // the number 1, so the placeholder stays.
  it.each([
    {value: 1, shown: 'Uno'},
    {value: 2, shown: 'Otro dos'},
    {value: '1', shown: 'Elige'},
    {value: undefined, shown: 'Elige'},
  ])('shows "$shown" for the value $value', ({value, shown}) => {
    renderSelect({value});
    expect(screen.getByRole('button', {name: `Banco, ${shown}`})).toBeTruthy();
  });

  // With 1 chosen, 'Dos' reports press, change and blur in that order. With 2 already chosen the
  // change drops out, and the closing button leaves just the blur.
  it.each([
    {option: 'Dos', value: 1, reports: ['press', ['change', 2], ['blur', {}]]},
    {option: 'Dos', value: 2, reports: ['press', ['blur', {}]]},
    {option: 'Cerrar', value: 1, reports: [['blur', {}]]},
  ])('reports $reports when "$option" is pressed while $value is chosen', ({option, value, reports}) => {
    renderSelect({value});
    fireEvent.press(screen.getByRole('button', {name: /^Banco/}));
    // Starts the list afresh after opening, so that the comparison covers the second press alone.
    calls.splice(0);
    // A name given as a string has to match in full, so 'Dos' doesn't find 'Otro dos' as well.
    fireEvent.press(screen.getByRole('button', {name: option}));
    expect(calls).toEqual(reports);
    expect(screen.queryByRole('button', {name: 'Cerrar'})).toBeNull();
  });

  // The closing button belongs to the drawer, so its absence shows that the list didn't open.
  it('stays closed while it is disabled', () => {
    renderSelect({value: 1, disabled: true, onPress: note('press')});
    fireEvent.press(screen.getByRole('button', {name: /^Banco/}));
    expect(screen.queryByRole('button', {name: 'Cerrar'})).toBeNull();
    expect(calls).toEqual([]);
  });
});

// The error is passed throughout. Focus covers its border, blur brings it back and disabling
// covers it again, while the message stays readable.
it('borders a text field by its state, and keeps the error below it', () => {
  const field = () => screen.getByLabelText('Nombre');
  const borderColor = () => StyleSheet.flatten(field().props.style).borderColor;
  const {rerender} = render(<TextInput label="Nombre" value="Ana" error="Muy corto" />);

  expect(borderColor()).toBe(colors.semantic.danger[500]);
  fireEvent(field(), 'focus');
  expect(borderColor()).toBe(colors.neutrals[900]);
  fireEvent(field(), 'blur');
  expect(borderColor()).toBe(colors.semantic.danger[500]);
  rerender(<TextInput label="Nombre" value="Ana" error="Muy corto" editable={false} />);
  expect(borderColor()).toBe(colors.neutrals[500]);
  expect(screen.getByText('Muy corto')).toBeTruthy();
});

// No editable is given, so the false can come from disabled alone.
it('keeps a disabled touchable field from being written in', () => {
  render(<TouchableTextInput label="Correo" disabled value="ana@sol.co" />, {wrapper: ThemeProvider});
  expect(screen.getByLabelText('Correo').props.editable).toBe(false);
});

// With 2 chosen, a press on 'Uno' reports its own onPress and then the change to '2'. A press on
// 'Dos' reports nothing, because it is chosen and has no onPress.
it.each([
  {value: 2, chosen: 'Dos', press: 'Uno', reports: [['press'], ['change', '2']]},
  {value: 2, chosen: 'Dos', press: 'Dos', reports: []},
  {value: '2', chosen: 'Uno', press: 'Dos', reports: [['change', 2]]},
])('a group with the value $value shows "$chosen" and reports $reports for "$press"', (row) => {
  render(
    <RadioGroup value={row.value} onChange={note('change')}>
      <RadioButton value="2" onPress={() => calls.push(['press'])}>
        Uno
      </RadioButton>
      <RadioButton value={2}>Dos</RadioButton>
    </RadioGroup>,
  );
  expect(screen.getByRole('radio', {checked: true})).toHaveTextContent(row.chosen);
  fireEvent.press(screen.getByRole('radio', {name: row.press}));
  expect(calls).toEqual(row.reports);
});

// Neither a group nor a value is given, and two missing values must not count as a match. The
// press has no handler to reach and has to pass without throwing.
it('draws a radio button without a group unchosen', () => {
  render(<RadioButton>Uno</RadioButton>);
  fireEvent.press(screen.getByRole('radio', {checked: false, name: 'Uno'}));
});
