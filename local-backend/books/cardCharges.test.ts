import {getNetAmount, readCardData} from './cardCharges';

it.each([
  {stored: '{"transaction_net_amount": 900}', net: 900},
  {stored: '{"transaction_net_amount": "900.5"}', net: 900.5},
  {stored: '{"transaction_net_amount": "abc"}', net: 1_000},
  {stored: '{"transaction_net_amount": null, "fees": {"fee_credit_card": 30, "tax_reteica": "x"}}', net: 970},
  {stored: '{"fees": null}', net: 1_000},
  {stored: '{"fees": {"fee_credit_card": 1e999}}', net: 1_000},
  {stored: 'null', net: 1_000},
  {stored: '[{', net: 1_000},
  {stored: null, net: 1_000},
])('reads what a charge of 1,000 brings from $stored', ({stored, net}) => {
  expect(getNetAmount(1_000, readCardData(stored))).toBe(net);
});
