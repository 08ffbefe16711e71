import {readMoney} from './readMoney';

// Costa Rica writes a blank between thousands.
const places = {Colombia: 'es-CO', México: 'es-MX', Brasil: 'pt-BR', 'Costa Rica': 'es-CR'};
const pointDividesThousands = {Colombia: 1000, México: 1, Brasil: 1000, 'Costa Rica': 1000};
const commaDividesThousands = {Colombia: 1, México: 1000, Brasil: 1, 'Costa Rica': 1};

it.each([
  {typed: '1.000', amounts: pointDividesThousands},
  {typed: '1,000', amounts: commaDividesThousands},
  {typed: 'R$ 1.000', amounts: pointDividesThousands},
  {typed: '-1.000', amounts: {Colombia: -1000, México: -1}},
  {typed: '0.500', amounts: {Colombia: 0.5, México: 0.5}},
])('reads "$typed" by the country', ({typed, amounts}) => {
  const read = Object.entries(places).map(([place, locale]) => [place, readMoney(typed, locale)]);
  expect(Object.fromEntries(read)).toMatchObject(amounts);
});

it.each([
  {typed: '20000', amount: 20_000},
  {typed: '1.234,56', amount: 1234.56},
  {typed: '1,234.56', amount: 1234.56},
  {typed: '1.234,567', amount: 1234.567},
  {typed: '1 234,5', amount: 1234.5},
  {typed: '12,5', amount: 12.5},
  {typed: '12.5', amount: 12.5},
  {typed: '1,2345', amount: 1.2345},
  {typed: '1.0000', amount: 10_000},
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
  for (const locale of Object.values(places)) expect(readMoney(typed, locale)).toBe(amount);
});
