import {act, renderHook} from '@testing-library/react-native';
import {resPx} from 'native-ui-kit';
import {TextInput, type ScrollView, type View} from 'react-native';
import {useFieldInView} from './useFieldInView';

/** A view between two heights of the window. */
const place = (top: number, bottom: number) =>
  ({measure: (report: (...frame: number[]) => void) => report(0, 0, 390, bottom - top, 0, top)}) as unknown as View;

const ROOM = resPx(64);
const FRAME = place(100, 500);

function openForm() {
  const {result} = renderHook(() => useFieldInView());
  const scrollTo = jest.fn();
  result.current.ref.current = {getNativeScrollRef: () => FRAME, scrollTo} as unknown as ScrollView;
  result.current.innerViewRef.current = place(60, 900);
  return {form: result.current, scrollTo};
}

const focus = (field: View) =>
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as unknown as TextInput);

afterEach(() => jest.restoreAllMocks());

it.each([
  {field: 'the keyboard covers', top: 600, bottom: 648, scrolls: [{y: 40 + 148 + ROOM}]},
  {field: 'stands just above it', top: 440, bottom: 488, scrolls: [{y: 40 - 12 + ROOM}]},
  {field: 'is far above it', top: 200, bottom: 248, scrolls: []},
])('scrolls to a field that $field', async ({top, bottom, scrolls}) => {
  const {form, scrollTo} = openForm();
  focus(place(top, bottom));
  await act(async () => form.onFocus());
  expect(scrollTo.mock.calls.flat()).toEqual(scrolls);
});

it('stays where it is while a field of a sheet above it is filled in', async () => {
  const {form, scrollTo} = openForm();
  focus(place(200, 248));
  await act(async () => form.onFocus());
  focus(place(700, 748));
  await act(async () => form.onLayout());
  expect(scrollTo).not.toHaveBeenCalled();
});
