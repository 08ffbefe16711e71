/*
 * Checks how wallet rows look and what they write. The first table calls the look function
 * directly, while the other two render a row and compare its whole text. Text is gathered from the
 * rendered tree, so a stray or missing piece anywhere in the row fails the case.
 */
import {render, screen} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit';
import {Error as ErrorIcon, Transaction, Warning} from '../icons/Interface';
import {RotatedErrorIcon, RotatedTransactionIcon} from '../icons/rotatedIcons';
import {inferredItemType} from './entryLook';
import {TransactionRow} from './TransactionRow';
import {WalletTransactionItem} from './WalletTransactionItem';

// Several cases carry two marks to pin which one wins: REVIEW with failed stays orange, and failed
// with status 1 is red although status 1 alone is gray. Status 4 is not in the table and falls
// back to blue.
it.each([
  {entry: {isNegative: true, origin: 'REVIEW'}, color: 'red', icon: RotatedTransactionIcon},
  {entry: {origin: 'REVIEW', failed: true}, color: 'orange', icon: Warning},
  {entry: {origin: 'DISBURSEMENT_ON_DEMAND', failed: true}, color: 'blue', icon: Transaction},
  {entry: {origin: 'SALE', failed: true, rawStatus: {status: 1}}, color: 'red', icon: RotatedErrorIcon},
  {entry: {origin: 'SALE', rawStatus: {status: 1}}, color: 'gray', icon: Transaction},
  {entry: {rawStatus: {status: 2}}, color: 'gray', icon: Transaction},
  {entry: {rawStatus: {status: 4}}, color: 'blue', icon: Transaction},
  {entry: {}, color: 'blue', icon: Transaction},
])('shows $entry in $color', ({entry, color, icon}) => {
  expect(inferredItemType(entry)).toEqual({color, icon});
});

/**
 * Joins the strings of a rendered tree depth first, without separators. Null, which an empty
 * render gives, has no children and so becomes ''.
 */
const textOf = (node: unknown): string => {
  if (typeof node === 'string') return node;
  const children = Array.isArray(node) ? node : ((node as {children?: unknown[]} | null)?.children ?? []);
  return children.map(textOf).join('');
};

// Months of the Date constructor count from 0, so 1 is February. The date-only string must stay 2
// febrero although JavaScript parses such strings as UTC midnight, which is still 1 February west
// of Greenwich. In the last case neither the time nor the value can be read, and just the name
// remains.
it.each([
  {props: {surname: 'Datáfono', time: new Date(2023, 1, 2, 19, 41)}, text: 'Venta$1.234,50Datáfono · 02 feb 07:41 pm'},
  {props: {time: '2023-02-02T07:05:00'}, text: 'Venta$1.234,5002 feb 07:05 am'},
  {props: {time: '2023-02-02', timeFormat: 'd MMMM'}, text: 'Venta$1.234,502 febrero'},
  {props: {time: 'Thu, 2 Feb 2023 12:00:00', timeFormat: 'd MMMM'}, text: 'Venta$1.234,502 febrero'},
  {props: {time: 'Ayer', formatTime: String, formatValue: () => 'Gratis'}, text: 'VentaGratisAyer'},
  {props: {time: 'Ayer', value: 'mucho'}, text: 'Venta'},
])('writes a row as "$text"', ({props, text}) => {
  render(<TransactionRow Icon={ErrorIcon} color="red" name="Venta" value={1234.5} {...props} />);
  expect(textOf(screen.toJSON())).toBe(text);
});

// NEGATIVE_ENTRY turns the sign round, so 5000 is written with a minus and -5000 without;
// DISBURSEMENT_DETAIL_NEGATIVE keeps the sign it gets. Decimals appear just for amounts that have
// them.
it.each([
  {ItemType: 'CONSIGNMENTS', value: 250000, text: '$ 250.000'},
  {ItemType: 'TRANSACTIONS', value: '1500', text: '$ 1.500'},
  {ItemType: 'CONSIGNMENTS', value: 64715.3, text: '$ 64.715,30'},
  {ItemType: 'NEGATIVE_ENTRY', value: 5000, text: '-$ 5.000'},
  {ItemType: 'NEGATIVE_ENTRY', value: -5000, text: '$ 5.000'},
  {ItemType: 'DISBURSEMENT_DETAIL_NEGATIVE', value: -3000, text: '-$ 3.000'},
  {ItemType: 'TRANSACTIONS', value: undefined, text: ''},
] as const)('writes $value of $ItemType as "$text"', ({text, ...props}) => {
  render(<WalletTransactionItem {...props} />, {wrapper: ThemeProvider});
  // The amount may hold a no-break space after the currency sign, which would not equal the plain
  // space in the table.
  expect(textOf(screen.toJSON()).replace('\u00a0', ' ')).toBe(text);
});
