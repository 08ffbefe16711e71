/*
 * Checks the bottom sheet alone and with the radio list inside. The language module is imported
 * for its effect, since the close icon is looked up by its Spanish label, and each render is
 * wrapped in the kit's `ThemeProvider`. The tests share `onClose`, which is cleared before each so
 * that calls are counted from zero.
 */
import '@/modules/core/language/i18n';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit';
import {Modal, Text} from 'react-native';
import {BottomSheetRadioList} from './BottomSheetRadioList';
import {ModalBottomSheet} from './ModalBottomSheet';

const onClose = jest.fn();
beforeEach(() => onClose.mockClear());

// `isVisible` counts only together with `allowBackdrop`: the last row is shown although it is
// false.
it.each([
  {way: 'a modal of its own', allowBackdrop: true, isVisible: true, isShown: true},
  {way: 'a closed modal', allowBackdrop: true, isVisible: false, isShown: false},
  {way: 'the content of a route', allowBackdrop: false, isVisible: false, isShown: true},
])('as $way it can be seen: $isShown', ({isShown, ...props}) => {
  render(
    <ModalBottomSheet {...props}>
      <Text>Content</Text>
    </ModalBottomSheet>,
    {wrapper: ThemeProvider},
  );
  // `queryByText` gives null for missing text where `getByText` would throw.
  expect(screen.queryByText('Content') !== null).toBe(isShown);
});

it('closes by the backdrop, by the icon and by going back', () => {
  render(<ModalBottomSheet allowBackdrop isVisible onClose={onClose} />, {wrapper: ThemeProvider});
  // The backdrop is hidden from screen readers, so the query has to include hidden elements.
  fireEvent.press(screen.getByTestId('close-back-drop', {includeHiddenElements: true}));
  fireEvent.press(screen.getByRole('button', {name: 'Cerrar'}));
  // Stands for Android's back button, which makes the modal call this prop.
  screen.UNSAFE_getByType(Modal).props.onRequestClose();
  expect(onClose).toHaveBeenCalledTimes(3);
});

it('marks the option in force and hands over the one that is pressed before it closes', () => {
  // One array takes both callbacks, so that their order can be compared.
  const calls: unknown[] = [];
  const options = [
    {label: 'Pasaporte', value: 'pass', isSelected: false},
    {label: 'Cédula', value: 'id', isSelected: true},
  ];
  render(
    <BottomSheetRadioList
      isVisible
      options={options}
      onSelect={(value) => calls.push(value)}
      onClose={() => calls.push('closed')}
    />,
    {wrapper: ThemeProvider},
  );
  expect(screen.getByRole('radio', {checked: true, name: 'Cédula'})).toBeTruthy();

  // The row is pressed once by its text and once by its role. The second press still finds it
  // because `isVisible` stays true here, and each adds 'pass' and 'closed'.
  fireEvent.press(screen.getByText('Pasaporte', {includeHiddenElements: true}));
  fireEvent.press(screen.getByRole('radio', {name: 'Pasaporte'}));
  expect(calls).toEqual(['pass', 'closed', 'pass', 'closed']);
});
