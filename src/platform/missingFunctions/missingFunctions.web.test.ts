it('finds from the end of a list in a browser that cannot', () => {
  const {prototype} = Array;
  for (const name of ['at', 'findLast', 'findLastIndex']) Reflect.deleteProperty(prototype, name);
  jest.requireActual('./index.web');

  const list = [1, 2, 3, 4];
  const isOdd = (number: number) => number % 2 === 1;
  const isHigh = (number: number) => number > 4;
  expect([list.at(0), list.at(-1), list.at(4), list.at(-5)]).toEqual([1, 4, undefined, undefined]);
  expect([list.findLast(isOdd), list.findLastIndex(isOdd)]).toEqual([3, 2]);
  expect([list.findLast(isHigh), list.findLastIndex(isHigh)]).toEqual([undefined, -1]);
});
