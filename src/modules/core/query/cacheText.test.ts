import {cacheText} from './cacheText';

it('brings dates back as dates and leaves texts that look like one', () => {
  const sale = {date: new Date('2026-03-01T15:30:00Z'), createdAt: '2026-03-01T15:30:00.000Z', paidAt: null};
  const cache = {queries: [{state: {data: {pages: [[sale]]}}}]};

  expect(cacheText.read(cacheText.write(cache))).toEqual(cache);
});

it('keeps a date that never was one from turning into 1970', () => {
  expect(cacheText.read(cacheText.write({date: new Date(NaN)}))).toEqual({date: null});
});
