import type {DeviceContact} from './types';

const SIZE = 500;

const firstNames = [
  ...['Adriana', 'Andrés', 'Beatriz', 'Camila', 'Carlos', 'Daniela', 'Diego', 'Elena', 'Esteban', 'Fernanda'],
  ...['Gabriel', 'Inés', 'Jorge', 'Juliana', 'Lucía', 'Manuel', 'Natalia', 'Óscar', 'Paula', 'Rodrigo'],
];
const lastNames = [
  ...['Acosta', 'Bermúdez', 'Cárdenas', 'Delgado', 'Escobar', 'Forero', 'Guzmán', 'Herrera', 'Jaramillo'],
  ...['Lozano', 'Marín', 'Navarro', 'Ospina', 'Pardo', 'Quintero', 'Restrepo', 'Salazar', 'Torres', 'Uribe'],
  ...['Valencia', 'Villegas', 'Zapata', 'Zuluaga', 'Ñáñez', 'Peña'],
];

/** Phone numbers as people write them. */
const writings = [
  (end: string) => `310 ${end.slice(0, 3)} ${end.slice(3)}`,
  (end: string) => `310${end}`,
  (end: string) => `+57 310 ${end.slice(0, 3)} ${end.slice(3)}`,
];

function createContact(index: number): DeviceContact {
  const name = `${firstNames[index % firstNames.length]} ${lastNames[Math.floor(index / firstNames.length)]}`;
  const write = writings[index % writings.length]!;
  return {id: String(index), displayName: name, phoneNumbers: [write(String(4_000_000 + index * 1237))]};
}

/** Everybody has a name of their own, as 20 first names and 25 last names come to 500. */
const people = Array.from({length: SIZE}, (_, index) => createContact(index));

/** In place of the contact book of a phone, with an entry that has no number and one that has only a number. */
export const sampleBook: DeviceContact[] = [
  ...people.slice(2),
  {id: 'no-number', displayName: 'Emergencias', phoneNumbers: []},
  {id: 'no-name', phoneNumbers: ['601 555 0199']},
];
