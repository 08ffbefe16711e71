import {COUNTRIES} from '@/modules/core/tables/countries';
import {findCountry} from '@/modules/core/country/findCountry';
import {readMoney} from './readMoney';

const {COLOMBIA, MÉXICO, BRASIL, CHILE, COSTA_RICA} = COUNTRIES;
const read = (typed: string, countryId: number) => readMoney(typed, findCountry(countryId)!);

// Colombia and Chile have no cents; only in Mexico does the comma divide thousands.
it.each([
  {typed: '1.000', Colombia: 1000, Mexico: 1, Brazil: 1000, Chile: 1000},
  {typed: '12,500', Colombia: 12_500, Mexico: 12_500, Brazil: 12.5, Chile: 12_500},
  {typed: 'R$ 12.500', Colombia: 12_500, Mexico: 12.5, Brazil: 12_500, Chile: 12_500},
  {typed: '-1.000', Colombia: -1000, Mexico: -1, Brazil: -1000, Chile: -1000},
  {typed: '1500,000', Colombia: 1_500_000, Mexico: 1_500_000, Brazil: 1500, Chile: 1_500_000},
  {typed: '1.00000', Colombia: 100_000, Mexico: 1, Brazil: 100_000, Chile: 100_000},
  {typed: '1,00000', Colombia: 1, Mexico: 100_000, Brazil: 1, Chile: 1},
  {typed: '1.500.0000', Colombia: 15_000_000, Mexico: 1500, Brazil: 15_000_000, Chile: 15_000_000},
  {typed: '25.500000', Colombia: 25_500_000, Mexico: 25.5, Brazil: 25_500_000, Chile: 25_500_000},
  {typed: '25,500000', Colombia: 25.5, Mexico: 25_500_000, Brazil: 25.5, Chile: 25.5},
])('reads "$typed" by the country', ({typed, ...amounts}) => {
  expect({
    Colombia: read(typed, COLOMBIA),
    Mexico: read(typed, MÉXICO),
    Brazil: read(typed, BRASIL),
    Chile: read(typed, CHILE),
  }).toEqual(amounts);
});

it.each([
  {typed: '20000', amount: 20_000},
  {typed: '1.234,56', amount: 1234.56},
  {typed: '1,234.56', amount: 1234.56},
  {typed: '12,500.00', amount: 12_500},
  {typed: '1.234,567', amount: 1234.567},
  {typed: '1 234,5', amount: 1234.5},
  {typed: '12,5', amount: 12.5},
  {typed: '12.5', amount: 12.5},
  {typed: '0.500', amount: 0.5},
  {typed: '1,2345', amount: 1.2345},
  {typed: '1250.5000', amount: 1250.5},
  {typed: '1250,0000', amount: 1250},
  {typed: '1.000.000', amount: 1_000_000},
  {typed: '1,000,000', amount: 1_000_000},
  {typed: '1.000.000,50', amount: 1_000_000.5},
  {typed: '1..5', amount: 1.5},
  {typed: '1,.5', amount: 1.5},
  {typed: ',5', amount: 0.5},
  {typed: '.5', amount: 0.5},
  {typed: '$ .5', amount: 0.5},
  {typed: 'B/. 1,234.50', amount: 1234.5},
  {typed: 'Bs.5', amount: 5},
  {typed: '12,', amount: 12},
  {typed: '$-25.000,5', amount: -25_000.5},
  {typed: '', amount: 0},
  {typed: '-', amount: 0},
  {typed: ',', amount: 0},
  {typed: '--5', amount: undefined},
  {typed: '5-5', amount: undefined},
])('reads "$typed" as $amount everywhere', ({typed, amount}) => {
  // Costa Rica writes a blank between thousands.
  for (const countryId of [COLOMBIA, MÉXICO, BRASIL, CHILE, COSTA_RICA]) expect(read(typed, countryId)).toBe(amount);
});
