import {mergeChanges} from './mergeChanges';

const merge = (stored: object, body: object, was?: object) => {
  const rules = {
    lists: {rights: (right: string) => right, options: ({name}: {name: string}) => name},
    counts: ['stock'],
  };
  try {
    return mergeChanges(stored, body, was, rules);
  } catch (error) {
    return {refusedWith: (error as {cause: {now: object}}).cause.now};
  }
};

const red = {id: '1', name: 'Rojo', price: 10, stock: 5};
const blue = {id: '2', name: 'Azul', price: 10, stock: 5};

it.each<{case: string; stored: object; body: object; was?: object; result: object}>([
  {case: 'a body without `was`', stored: {name: 'A'}, body: {name: 'B', phone: '1'}, result: {name: 'B', phone: '1'}},
  {case: 'what nobody changed here', stored: {name: 'C'}, body: {name: 'A'}, was: {}, result: {}},
  {
    case: 'a change',
    stored: {name: 'A', phone: '2'},
    body: {name: 'B', phone: '1'},
    was: {name: 'A'},
    result: {name: 'B'},
  },
  {case: 'both changed it alike', stored: {name: 'B'}, body: {name: 'B'}, was: {name: 'A'}, result: {name: 'B'}},
  {
    case: 'both changed it',
    stored: {name: 'C'},
    body: {name: 'B'},
    was: {name: 'A'},
    result: {refusedWith: {name: 'C'}},
  },
  {case: 'emptied elsewhere', stored: {sku: ''}, body: {sku: 'B'}, was: {sku: 'A'}, result: {refusedWith: {sku: ''}}},
  {case: 'all kinds of empty', stored: {sku: ''}, body: {sku: 'B'}, was: {sku: null}, result: {sku: 'B'}},
  {
    case: 'a picture of the demo, which this phone saw at an address of its own',
    stored: {imageUrl: '/pictures/pan-tajado.png'},
    body: {imageUrl: 'http://192.168.1.5:8080/files/new.png'},
    was: {imageUrl: 'http://192.168.1.5:8080/pictures/pan-tajado.png'},
    result: {imageUrl: 'http://192.168.1.5:8080/files/new.png'},
  },
  {
    case: 'a stored flag',
    stored: {isVisible: 1},
    body: {isVisible: false},
    was: {isVisible: true},
    result: {isVisible: false},
  },
  {case: 'a field that was left out', stored: {name: 'A'}, body: {}, was: {name: 'B', toString: 1}, result: {}},
  {case: 'a number that adds up', stored: {stock: 7}, body: {stock: 15}, was: {stock: 10}, result: {stock: 12}},
  {case: 'both counted the same', stored: {stock: 7}, body: {stock: 7}, was: {stock: 10}, result: {stock: 4}},
  {
    case: 'a part of a record',
    stored: {sale: {value: 5, concept: 'B'}},
    body: {sale: {value: 6, concept: 'A'}},
    was: {sale: {value: 5}},
    result: {sale: {value: 6, concept: 'B'}},
  },
  {
    case: 'rights',
    stored: {rights: ['sell', 'see']},
    body: {rights: ['sell', 'buy', 'print']},
    was: {rights: ['sell', 'buy']},
    result: {rights: ['sell', 'print', 'see']},
  },
  {
    case: 'the options of a product',
    stored: {
      options: [
        {...red, stock: 3},
        {...blue, price: 12},
        {id: '3', name: 'Gris'},
      ],
    },
    body: {options: [{...red, stock: 9}, blue, {name: 'Verde'}]},
    was: {options: [red, blue]},
    result: {options: [{...red, stock: 7}, {...blue, price: 12}, {name: 'Verde'}, {id: '3', name: 'Gris'}]},
  },
  {
    case: 'an option deleted elsewhere, and one deleted here',
    stored: {options: [{...red, stock: 3}]},
    body: {options: [blue]},
    was: {options: [red, blue]},
    result: {options: []},
  },
  {
    case: 'an option with two new prices',
    stored: {options: [{...red, price: 11, stock: 3}, blue]},
    body: {options: [{...red, price: 12}, blue]},
    was: {options: [red, blue]},
    result: {refusedWith: {options: [{id: '1', price: 11}]}},
  },
  {
    case: 'an option that both have added',
    stored: {options: [red, blue]},
    body: {options: [red, {name: 'Azul', price: 10, stock: 2}]},
    was: {options: [red]},
    result: {options: [red, {...blue, stock: 7}]},
  },
  {
    case: 'an option that both have added at two prices',
    stored: {options: [red, blue]},
    body: {options: [red, {name: 'Azul', price: 12}]},
    was: {options: [red]},
    result: {refusedWith: {options: [{...blue, stock: undefined}]}},
  },
  {
    case: 'a new option that an unanswered try has stored already',
    stored: {options: [red, {...blue, stock: 4}]},
    body: {options: [red, {name: 'Azul', price: 12, stock: 5}]},
    was: {options: [red, {name: 'Azul', price: 10, stock: 5}]},
    result: {options: [red, {...blue, price: 12, stock: 4}]},
  },
])('merges $case', ({stored, body, was, result}) => {
  expect(merge(stored, body, was)).toEqual(result);
});
