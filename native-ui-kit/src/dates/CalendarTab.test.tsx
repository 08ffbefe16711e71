/*
 * Checks when CalendarTab reports a period and which one. The tests render it within
 * ThemeProvider, then change props, press tabs or send drag events, and look at what the callback
 * received.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {ThemeProvider} from '../theme/ThemeProvider';
import {CalendarTab} from './CalendarTab';

it('reports each chosen period once, and the current one after a change of kind', () => {
  const labels: (string | undefined)[] = [];
  // A new callback on every draw, as screens write it.
  const tabs = (dateFormat: 'year' | 'month') => (
    <CalendarTab dateFormat={dateFormat} onSelectDate={(period) => labels.push(period?.label)} />
  );
  const year = new Date().getFullYear();
  const {rerender} = render(tabs('year'), {wrapper: ThemeProvider});
  rerender(tabs('year'));
  fireEvent.press(screen.getByText(String(year - 2)));
  // One report from mounting and one from the press; the redraw in between, with its new callback,
  // added none.
  expect(labels).toEqual([String(year), String(year - 2)]);

  rerender(tabs('month'));
  // The change of kind must give one report, not one for the new list and another for the reset
  // position.
  expect(labels).toHaveLength(3);
  expect(screen.getAllByText(labels[2] as string).length).toBeGreaterThan(0);
  expect(screen.getByRole('tab', {selected: true})).toHaveTextContent(labels[2] as string);
});

it("reports the current period again after a range of one's own", () => {
  const report = jest.fn();
  const {rerender} = render(<CalendarTab dateFormat="year" onSelectDate={report} />, {wrapper: ThemeProvider});
  rerender(<CalendarTab dateFormat="personalized" onSelectDate={report} />);
  // Still the report from mounting: a range of one's own reports nothing.
  expect(report).toHaveBeenCalledTimes(1);

  rerender(<CalendarTab dateFormat="year" onSelectDate={report} />);
  expect(report).toHaveBeenCalledTimes(2);
});

it('moves by one period in the direction of a drag, also after a tab was pressed', () => {
  const report = jest.fn();
  render(<CalendarTab dateFormat="year" onSelectDate={report} />, {wrapper: ThemeProvider});
  const year = new Date().getFullYear();
  fireEvent.press(screen.getByText(String(year - 2)));

  const strip = screen.getByText(String(year));
  fireEvent(strip, 'scrollBeginDrag', {nativeEvent: {contentOffset: {x: 150}}});
  // The press left position 2; going from 150 to 20 is a step of -1, so position 1, last year, is
  // reported.
  fireEvent(strip, 'scrollEndDrag', {nativeEvent: {contentOffset: {x: 20}}});
  expect(report).toHaveBeenLastCalledWith(expect.objectContaining({label: String(year - 1)}));
});
