/*
 * Checks that wrapText folds white space, breaks at blanks, splits words that are too long and
 * marks what it cuts.
 */
import {measureText, wrapText} from './drawText';

const style = {size: 10};
const width = 100;

it.each([
  {text: 'Pão\nde  queijo', lines: ['Pão de queijo']},
  {text: 'Torta de zanahoria con nueces', lines: ['Torta de zanahoria', 'con nueces']},
  {text: 'x'.repeat(30), lines: ['x'.repeat(19), 'x'.repeat(11)]},
  {text: '', lines: []},
])('breaks "$text" into lines that fit', ({text, lines}) => {
  expect(wrapText(text, width, style)).toEqual(lines);
});

it('shows where a text was cut', () => {
  const lines = wrapText('Torta de tres pisos '.repeat(9), width, style, 2);
  expect(lines).toHaveLength(2);
  // A blank before the "…" would fail here, so the last line has to be trimmed first.
  expect(lines.at(-1)).toMatch(/\w…$/);
  expect(Math.max(...lines.map((line) => measureText(line, style)))).toBeLessThanOrEqual(width);
});
