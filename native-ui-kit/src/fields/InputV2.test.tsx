import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {ThemeProvider} from '../theme/ThemeProvider';
import {InputV2} from './InputV2';
import {TextField as BrowserTextField} from './TextField.web';

it('shows an error only while it can be edited', () => {
  const {rerender} = render(<InputV2 label="Precio" error="Escribe un precio" />, {wrapper: ThemeProvider});
  expect(screen.getByText('Escribe un precio')).toBeTruthy();

  rerender(<InputV2 label="Precio" error="Escribe un precio" disabled />);
  expect(screen.queryByText('Escribe un precio')).toBeNull();
  expect(screen.getByLabelText('Precio').props.editable).toBe(false);
});

it('opens a chooser from the text and from its icon, once each', () => {
  const open = jest.fn();
  render(<InputV2 label="Rol" icon="ChevronDownIcon" onPressAction={open} testID="role" />, {
    wrapper: ThemeProvider,
  });
  fireEvent(screen.getByTestId('role'), 'pressIn');
  fireEvent.press(screen.getByTestId('role-right-icon'));
  expect(open).toHaveBeenCalledTimes(2);
});

it('selects the number that a field writes on focus, until the user types or places the cursor', () => {
  const price = (value: string) => <InputV2 label="Precio" clearTextOnFocus={false} selectTextOnFocus value={value} />;
  const {rerender} = render(price('$ 11.900'), {wrapper: ThemeProvider});
  const field = screen.getByLabelText('Precio');

  fireEvent(field, 'focus');
  rerender(price('11900'));
  expect(field).toHaveProp('selection', {start: 0, end: 5});
  fireEvent(field, 'selectionChange');
  expect(field.props.selection).toBeUndefined();

  fireEvent(field, 'blur');
  // On a busy phone the first key is heard together with the focus.
  act(() => {
    fireEvent(field, 'focus');
    fireEvent(field, 'change');
  });
  expect(field.props.selection).toBeUndefined();
});

it('leaves the text in a browser, where clearing it would go unreported', () => {
  render(<BrowserTextField clearTextOnFocus value="50.000" testID="amount" />);
  const {clearTextOnFocus, value} = screen.getByTestId('amount').props;
  expect({clearTextOnFocus, value}).toEqual({value: '50.000'});
});
