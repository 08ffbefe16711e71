/*
 * Checks the search for part of a text, where case, accents and blanks around the searched words
 * don't count.
 */
import {holdsText} from './holdsText';

// `marta r` runs across the blank in `Marta Ruiz`, while `martar` leaves it out and isn't found.
it.each([
  {searched: 'ruiz', isFound: true},
  {searched: 'Marta ', isFound: true},
  {searched: 'marta r', isFound: true},
  {searched: '', isFound: true},
  {searched: 'martar', isFound: false},
  {text: 'Héctor Núñez', searched: 'hector nunez', isFound: true},
  {text: 'Hector Nunez', searched: 'HÉCTOR NÚÑEZ', isFound: true},
  {text: 'João Conceição', searched: 'joao conceicao', isFound: true},
])('finds "$searched" in "$text": $isFound', ({text = 'Marta Ruiz', searched, isFound}) => {
  expect(holdsText(text, searched)).toBe(isFound);
});
