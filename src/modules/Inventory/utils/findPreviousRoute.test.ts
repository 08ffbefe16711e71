/*
 * Checks the search on a plain stack, on tabs below the open screen, where it goes down into their
 * routes, and on a lone route.
 */
import {findPreviousRoute} from './findPreviousRoute';

const tabs = {name: 'WelcomeTabs', state: {routes: [{name: 'Balance'}, {name: 'Inventory'}, {name: 'Debts'}]}};

it.each([
  {routes: [tabs, {name: 'SelectProduct'}, {name: 'BarcodeScanner'}], previous: 'SelectProduct'},
  {routes: [tabs, {name: 'CreateProductPage'}], previous: 'Inventory'},
  {routes: [{name: 'CreateProductPage'}], previous: 'CreateProductPage'},
])('finds $previous', ({routes, previous}) => {
  expect(findPreviousRoute({routes})?.name).toBe(previous);
});
