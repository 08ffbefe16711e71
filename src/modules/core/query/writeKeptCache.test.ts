import {dehydrate, QueryClient, type Query, type QueryKey} from '@tanstack/react-query';
import {cacheText} from './cacheText';
import {writeKeptCache} from './writeKeptCache';

const HOUR = 3_600_000;
const now = Date.now();

interface Answer {
  queryKey: QueryKey;
  hoursAgo?: number;
  letters?: number;
}

/** The keys that are still there after a restart. */
function keep(answers: Answer[]) {
  const client = new QueryClient();
  for (const {queryKey, hoursAgo = 0, letters = 10} of answers) {
    client.setQueryData(queryKey, 'x'.repeat(letters), {updatedAt: now - hoursAgo * HOUR});
  }
  const text = writeKeptCache({buster: '', timestamp: now, clientState: dehydrate(client)});
  client.clear();
  expect(text.length).toBeLessThan(510_000);
  return cacheText.read(text).clientState.queries.map(({queryKey}: {queryKey: QueryKey}) => queryKey);
}

it('keeps what a start needs, then the newest that there is room for', () => {
  const stores: QueryKey = ['get-stores', 'u1'];
  const products: QueryKey = ['get-products', 's1', 'all', undefined];
  const ofCategory: QueryKey = ['get-products', 's1', 'drinks'];
  const clients: QueryKey = ['clients', 's1'];

  const kept = keep([
    {queryKey: ['debts-search', 's1'], hoursAgo: 3, letters: 300_000},
    {queryKey: clients, hoursAgo: 2},
    {queryKey: ofCategory, hoursAgo: 2.5},
    {queryKey: ['balance', 's1'], letters: 600_000},
    {queryKey: products, hoursAgo: 1, letters: 300_000},
    {queryKey: stores, hoursAgo: 100},
  ]);
  expect(kept).toEqual([stores, [...products.slice(0, 3), null], clients, ofCategory]);
});

it('keeps neither searches nor days that are over', () => {
  const today = ['get-incomes', 's1', JSON.stringify({startDate: now - HOUR, endDate: now + HOUR})] as const;
  const kept = keep([
    {queryKey: [...today, '']},
    {queryKey: ['get-incomes', 's1', JSON.stringify({startDate: now - 9 * HOUR, endDate: now - HOUR}), '']},
    {queryKey: [...today, 'café']},
    {queryKey: ['get-products', 's1', 'all', 'café']},
  ]);
  expect(kept).toEqual([[...today, '']]);
});

it('keeps of too many clients those of the latest sales, and leaves room for the rest', () => {
  const clients = Array.from({length: 5000}, (_, id) => ({
    id: `c${id}`,
    name: `Client ${id}`,
    comments: 'x'.repeat(100),
  }));
  const client = new QueryClient();
  client.setQueryData(['clients', 's1'], clients);
  client.setQueryData(['get-incomes', 's1'], {pages: [[{id: 'sale', contactId: 'c4999'}]]}, {updatedAt: now - HOUR});
  const text = writeKeptCache({buster: '', timestamp: now, clientState: dehydrate(client)});
  client.clear();

  expect(text.length).toBeLessThan(510_000);
  const [keptClients, keptSales] = cacheText.read(text).clientState.queries.map(({state}: Query) => state.data);
  expect(keptClients.length).toBeGreaterThan(1000);
  expect(keptClients).toEqual([...clients.slice(0, keptClients.length - 1), clients[4999]]);
  expect(keptSales.pages).toHaveLength(1);
});
