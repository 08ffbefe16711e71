import {holdsText} from './holdsText';

it.each([
  {searched: 'ruiz', isFound: true},
  {searched: 'Marta ', isFound: true},
  {searched: 'marta r', isFound: true},
  {searched: '', isFound: true},
  {searched: 'martar', isFound: false},
])('finds "Marta Ruiz" by "$searched": $isFound', ({searched, isFound}) => {
  expect(holdsText('Marta Ruiz', searched)).toBe(isFound);
});
