import {parseData} from './alertDetails';

it.each([undefined, '', 'no JSON', 'null', '0', '"text"', '[]'])('finds no details in %j', (data) => {
  expect(parseData(data)).toBeUndefined();
});

it('counts what is missing or malformed as nothing, and keeps the rest', () => {
  const details = parseData(
    JSON.stringify({
      sells: {quantity: 2},
      spends: 'none',
      cash_closing: '-120.5',
      isIncomeInsight: true,
      incomeInsight: {trend: 'SIDEWAYS', value: 5},
      top_3_earnings: [{product: 'Arroz', earnings: '150'}],
      top_3_sales: {},
    }),
  );
  expect(details).toMatchObject({
    sells: {quantity: 2, value: 0},
    spends: {quantity: 0, value: 0},
    cash_closing: -120.5,
    debts_receivable: {quantity: 0, value: 0},
    incomeInsight: undefined,
    top_3_earnings: [{product: 'Arroz', earnings: 150, TRX: 0}],
    top_3_sales: [],
    ctaPath: '',
  });
});
