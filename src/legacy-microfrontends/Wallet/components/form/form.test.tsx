/*
 * Tests the form's fields together with the submit button in a real form, mostly by typing and
 * pressing and then looking at what reaches onSubmit. The actions run through act and are awaited,
 * so that validation has finished before the next expectation. The currency cases come in two
 * groups: one change followed by blur, and several changes in a row. The last tests cover what the
 * form holds after sending and two presses at once.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {Button} from '../buttons/Button';
import {RadioButton} from '../fields/RadioButton';
import {SelectItem} from '../fields/SelectItem';
import {Form} from './Form';
import {FormCheckboxField} from './FormCheckboxField';
import {FormCurrencyField} from './FormCurrencyField';
import {FormRadioGroupField} from './FormRadioGroupField';
import {FormSelectField} from './FormSelectField';
import {FormTextField} from './FormTextField';
import {SubmitButton} from './SubmitButton';

const onSubmit = jest.fn();
// A reset also removes an implementation, which would otherwise last from the sending cases below
// into the next test.
beforeEach(() => onSubmit.mockReset());

const rules = {required: 'Falta'};
const field = (name: string) => screen.getByLabelText(name);
const submitButton = () => screen.getByRole('button', {name: 'Enviar'});
/**
 * The async callback makes act wait for pending promises, such as those of validation. Without an
 * action it just waits.
 */
const settle = (action?: () => void) => act(async () => action?.());
const type = (name: string, text: string) => settle(() => fireEvent.changeText(field(name), text));
const press = (role: 'button' | 'checkbox' | 'radio', name: string | RegExp) =>
  settle(() => fireEvent.press(screen.getByRole(role, {name})));

/**
 * The wait after rendering lets the form work out its validity, on which the submit button
 * depends.
 */
async function renderForm(fields: ReactNode) {
  render(
    <Form>
      {fields}
      <SubmitButton onSubmit={onSubmit}>Enviar</SubmitButton>
    </Form>,
    {wrapper: ThemeProvider},
  );
  await settle();
}

// An empty required field disables the button from the start, but its message waits for the first
// blur.
it('waits with sending and correcting until the user has written', async () => {
  await renderForm(<FormTextField name="name" label="Nombre" rules={rules} />);
  expect(submitButton()).toBeDisabled();
  expect(screen.queryByText('Falta')).toBeNull();

  await settle(() => fireEvent(field('Nombre'), 'blur'));
  expect(screen.getByText('Falta')).toBeTruthy();

  await type('Nombre', 'Ana');
  expect(screen.queryByText('Falta')).toBeNull();
  expect(submitButton()).toBeEnabled();
});

// The name is sent from its default without being touched, while the other fields are required and
// start empty.
it('sends what every kind of field holds', async () => {
  await renderForm(
    <>
      <FormTextField name="name" label="Nombre" defaultValue="Ana" />
      <FormSelectField name="bank" label="Banco" rules={rules}>
        <SelectItem value={2}>Nequi</SelectItem>
      </FormSelectField>
      <FormRadioGroupField name="account" label="Cuenta" rules={rules}>
        <RadioButton value="savings">Ahorros</RadioButton>
      </FormRadioGroupField>
      <FormCheckboxField name="terms" label="Acepto" rules={rules} />
    </>,
  );
  await press('button', /Banco/);
  await press('button', 'Nequi');
  await press('radio', 'Ahorros');
  // The required checkbox is still open, so the other choices aren't enough.
  expect(submitButton()).toBeDisabled();
  await press('checkbox', 'Acepto');
  await press('button', 'Enviar');
  expect(onSubmit).toHaveBeenCalledWith({name: 'Ana', bank: 2, account: 'savings', terms: true});
});

// '$5.00' has the shape of the field's own text after a deletion, so its point groups digits and
// gives 500. '12500.50' has no sign and is read as money, where the point begins cents that are
// cut off. An empty text or a lone '$' stores null, but 'x' stores 0.
it.each([
  {typed: '1', shown: '$1', stored: 1},
  {typed: '$1234', shown: '$1.234', stored: 1234},
  {typed: '$5.00', shown: '$500', stored: 500},
  {typed: '5a0,0', shown: '$50', stored: 50},
  {typed: '$ 1.234,50', shown: '$1.234', stored: 1234},
  {typed: '1,234.50', shown: '$1.234', stored: 1234},
  {typed: '12500.50', shown: '$12.500', stored: 12_500},
  {typed: '$', shown: '', stored: null},
  {typed: '', shown: '', stored: null},
  {typed: 'x', shown: '$0', stored: 0},
])('reads "$typed" as the amount $stored', async ({typed, shown, stored}) => {
  await renderForm(<FormCurrencyField name="amount" label="Valor" defaultValue={9000} />);
  expect(field('Valor').props.value).toBe('$9.000');
  await type('Valor', typed);
  // Blur drops a text that was kept as typed, so the next line sees the formatted amount.
  await settle(() => fireEvent(field('Valor'), 'blur'));
  expect(field('Valor').props.value).toBe(shown);
  await press('button', 'Enviar');
  expect(onSubmit).toHaveBeenCalledWith({amount: stored});
});

// A point typed behind '$9.000' is shown as a comma, as cents may follow. Three digits after it
// turn it back, so '$9.000,000' becomes '$9.000.000'. In '5$9.000' the digit stands before the
// sign, so the text is left alone to keep the cursor in place, and adding a 7 gives 579000.
it.each([
  {does: 'groups what is typed', texts: {'$90.000': '$90.000', '$90.0005': '$900.005'}, stored: 900_005},
  {does: 'groups what is left by deleting', texts: {'$9.00': '$900', $90: '$90'}, stored: 90},
  {does: 'leaves a correction alone', texts: {'$.000': '$.000', '$5.000': '$5.000'}, stored: 5000},
  {does: 'drops cents', texts: {'$9.000,': '$9.000,', '$9.000,50': '$9.000,50'}, stored: 9000},
  {does: 'takes typed points', texts: {'$9.000.': '$9.000,', '$9.000,000': '$9.000.000'}, stored: 9_000_000},
  {does: 'takes digits before the sign', texts: {'5$9.000': '5$9.000', '57$9.000': '57$9.000'}, stored: 579_000},
  {does: 'drops cents behind a point', texts: {'$9.000.': '$9.000,', '$9.000,5': '$9.000,5'}, stored: 9000},
])('$does while an amount is typed', async ({texts, stored}) => {
  await renderForm(<FormCurrencyField name="amount" label="Valor" defaultValue={9000} />);
  // The entries come in the order written, so each text is typed over the result of the one
  // before.
  for (const [typed, shown] of Object.entries(texts)) {
    await type('Valor', typed);
    expect(field('Valor').props.value).toBe(shown);
  }
  await press('button', 'Enviar');
  expect(onSubmit).toHaveBeenCalledWith({amount: stored});
});

// Success resets the form to its default 'Ana'. An answer of false or a rejection keeps the typed
// 'Luis', so the user can send it again.
it.each([
  {outcome: 'succeeded', submit: async () => undefined, left: 'Ana'},
  {outcome: 'given false', submit: async () => false, left: 'Luis'},
  {
    outcome: 'failed',
    submit: async () => {
      throw new Error('offline');
    },
    left: 'Luis',
  },
])('holds "$left" after sending has $outcome', async ({submit, left}) => {
  onSubmit.mockImplementation(submit);
  await renderForm(<FormTextField name="name" label="Nombre" defaultValue="Ana" />);
  await type('Nombre', 'Luis');
  // The failure is left to whoever watches for uncaught ones, here to this test.
  const {onPress} = screen.UNSAFE_getByType(Button).props;
  // Called directly because fireEvent wouldn't hand back the promise, which is awaited here and
  // rejects in the failed case.
  await act(() => onPress().catch(() => {}));
  expect(onSubmit).toHaveBeenCalledWith({name: 'Luis'});
  expect(field('Nombre').props.value).toBe(left);
  // Holds for all three outcomes, so a failed sending doesn't leave the button stuck.
  expect(submitButton()).toBeEnabled();
});

// Both clicks fall within one act, before the button is drawn again with its loading state. The
// ref in SubmitButton is what turns the second one away.
it('sends once for two quick presses', async () => {
  await renderForm(null);
  const {onClick} = submitButton().props;
  await settle(() => {
    onClick();
    onClick();
  });
  expect(onSubmit).toHaveBeenCalledTimes(1);
});
