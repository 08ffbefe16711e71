/*
 * Renders a CollapseCard with a checkbox in its header and checks how presses on the arrow and the
 * checkbox act.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {CheckBoxV2, ThemeProvider} from 'native-ui-kit';
import {Text} from 'react-native';
import {CollapseCard} from './CollapseCard';

/**
 * Shared by both tests; only the second presses the checkbox, so a count of one holds.
 */
const check = jest.fn();

const draw = (props: {open?: boolean; disabled?: boolean}) => (
  <CollapseCard header={<CheckBoxV2 accessibilityLabel="Todos" onPress={check} />} label="Inventario" {...props}>
    <Text>Ver inventario</Text>
  </CollapseCard>
);

/**
 * Looked up anew at each call, by the label that the card gives its arrow.
 */
const arrow = () => screen.getByRole('button', {name: 'Inventario'});

it('opens and closes by its header, whatever becomes of the value it started with', () => {
  render(draw({open: true}), {wrapper: ThemeProvider});
  screen.rerender(draw({open: false}));
  expect(arrow()).toBeExpanded();
  expect(screen.getByText('Ver inventario')).toBeVisible();

  fireEvent.press(arrow());
  expect(arrow()).toBeCollapsed();
  // Folding keeps the text mounted but hides it from accessibility, and so from this query.
  expect(screen.queryByText('Ver inventario')).toBeNull();
});

it('stays as it is while disabled, and leaves the controls of its header alone', () => {
  render(draw({disabled: true}), {wrapper: ThemeProvider});
  fireEvent.press(arrow());
  expect(arrow()).toBeCollapsed();

  fireEvent.press(screen.getByRole('checkbox', {name: 'Todos'}));
  expect(check).toHaveBeenCalledTimes(1);
});
